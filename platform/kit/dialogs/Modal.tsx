import { View } from 'react-native';
import { drawInside, useResolvedStyle } from '../engine/kit';
import { FeedsDriver } from '../scrolling/scrollDriver';
import { TextLimit } from '../texts/TextLimit';
import { ScreenModal, type ScreenModalProps } from './ScreenModal';

const connection = { styleName: 'trellik.ui.Modal', startsAfresh: true };

/** Takes the focus that browsers give to what has opened; the first control would show a frame. */
const FocusStart = () => <View tabIndex={-1} style={{ position: 'absolute', outlineWidth: 0 }} />;

/** A layer over the screen, for whatever draws its own. */
export function Modal({ children, ...props }: ScreenModalProps) {
  const resolved = useResolvedStyle(connection, undefined, undefined);
  return drawInside(
    resolved,
    <ScreenModal {...props}>
      <FocusStart />
      <FeedsDriver value={false}>
        {/* The bar that it was opened from may hold its own texts small. */}
        <TextLimit value={undefined}>{children}</TextLimit>
      </FeedsDriver>
    </ScreenModal>,
    true,
  );
}
