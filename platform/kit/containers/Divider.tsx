import { themedView, type ViewProps } from './themedView';

const Band = themedView('Divider');
const heading: ViewProps = { accessible: true, role: 'heading', ...{ 'aria-level': 2 } };

/** Space between two blocks; with a variant a line, or a band with a caption. */
export const Divider = (props: ViewProps) => (
  <Band {...(props.styleName?.includes('section-header') && heading)} {...props} />
);

/** The line between two rows of a list. */
export const RowLine = () => <Divider styleName="line" />;
