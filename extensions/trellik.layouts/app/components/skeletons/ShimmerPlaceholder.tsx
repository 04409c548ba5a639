import { Shimmer, type StyleInput } from '~/platform/kit';

/** One block of a skeleton, in the size that its style gives. */
export const ShimmerPlaceholder = ({ style }: { style?: StyleInput }) => <Shimmer style={style} />;
