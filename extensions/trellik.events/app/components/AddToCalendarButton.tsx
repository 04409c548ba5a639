/*
 * Draws the button that adds an event to the calendar. Its label for screen readers is set in both
 * forms, since the compact one has no text.
 */
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Button, Icon, Text } from '~/platform/kit';
import { ext } from '../const';

interface Props {
  onPress: () => void;
  /** Only the icon, for rows. */
  isCompact?: boolean;
  /**
   * Has no effect together with isCompact.
   */
  styleName?: string;
}

export const AddToCalendarButton = ({ onPress, isCompact = false, styleName = '' }: Props) => (
  <Button
    styleName={isCompact ? 'clear tight' : styleName}
    onPress={onPress}
    accessibilityLabel={I18n.t(ext('addToCalendarButton'))}
  >
    <Icon name="add-event" />
    {isCompact ? null : <Text>{I18n.t(ext('addToCalendarButton'))}</Text>}
  </Button>
);
