/*
 * Shows the translated text about the points for an attribute, or nothing if there is no such
 * text.
 */
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Text } from '~/platform/kit';
import { ext } from '../../const';
import type { MaterialForm } from './materialForm';

/** Tells what the member gets for telling more. */
export function PointsHint({ form, attribute }: { form: MaterialForm; attribute: string }) {
  const awarded: Record<string, unknown> = form.editing.user.awarded_points?.attribute_points ?? {};
  // Points already awarded count as 0. The count below also turns a missing or fractional setting
  // into 0: 50 stays 50, 2.5 becomes 0.
  const points = awarded[attribute] ? 0 : form.attributePoints[attribute];
  const hint = I18n.t(ext(`materialEditProfileScreen.${attribute}InfoText`), {
    count: Number.isInteger(points) ? Number(points) : 0,
    defaultValue: '',
  });
  return hint ? <Text style={form.style.fieldInfoText}>{hint}</Text> : null;
}
