/*
 * Draws an entry natively, from the fields that its model defines. FieldRow sorts them by type:
 * one picture at the left, one PDF as a button, and the others as lines of name and value. The
 * background comes from the model or else from the theme, and the text colour is adapted to it
 * before the lines are drawn.
 */
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { openURL } from '~/extensions/trellik.web-view/app/services/openURL';
import { Icon, Image, isLight, type Style, Text, Touchable, View } from '~/platform/kit';
import { ext } from '../const';
import { getFieldText, getPdf, getPicture } from '../services/fieldTexts';
import type { CmsModel, CmsModelField, CmsModelInstance } from '../state/types';

interface Props {
  model: CmsModel;
  instance: CmsModelInstance;
  onPress: () => void;
  style: Style;
}

/** One colour for all entries, or one that depends on a field. */
function getBackground({ definition }: CmsModel, { data }: CmsModelInstance) {
  const color = definition?.style?.background_color;
  // A blank or absent colour gives undefined, which makes FieldRow take the theme's.
  if (typeof color !== 'object') return color?.trim() ? color : undefined;
  // The entry's own value picks the colour: with key "state" and data.state "open" it is
  // values.open. A value without a colour falls back to values.backgroundColor.
  return color?.values?.[data?.[color.key]] ?? color?.values?.backgroundColor;
}

function FieldLine({
  field,
  model,
  instance,
  style,
}: Omit<Props, 'onPress'> & { field: CmsModelField }) {
  // Spread after the theme's text style, so a colour set here by the model also wins over the
  // contrast colour from FieldRow.
  const { name_text, value_text } = model.definition?.style ?? {};
  const value = getFieldText(field, instance);
  // Goes by the raw data and not by the text shown, so that a field without an address can't be
  // pressed.
  const isLink = field.type === 'url' && Boolean(instance.data?.[field.key]);
  return (
    <Text style={{ ...style.text, ...name_text }}>
      {field.name}:{' '}
      <Text
        styleName="bold-font"
        style={{ ...style.text, ...value_text, ...(isLink && style.link) }}
        onPress={isLink ? () => openURL(String(value)) : undefined}
      >
        {String(value)}
      </Text>
    </Text>
  );
}

/** An entry as the lines of its fields, with a picture and a PDF where it has them. */
export function FieldRow({ model, instance, onPress, style }: Props) {
  const fields = model.definition?.fields ?? [];
  // There is room for one of each: the last counts.
  const pictureFields = fields.filter(({ type }) => type === 'image');
  // Fields without a picture are skipped: if three fields give a, b and nothing, b is shown. When
  // none gives one, an icon takes its place, but only if the model has a picture field at all.
  const picture = pictureFields.map((field) => getPicture(field, instance)).findLast(Boolean);
  // Fields of other types become false here, which findLast passes over.
  const pdf = fields
    .map((field) => field.type === 'file' && getPdf(field, instance))
    .findLast(Boolean);
  const lines = fields.filter(({ type }) => type !== 'image' && type !== 'file');

  // The club chooses the colour for its usual theme; the text has to be legible in each.
  const backgroundColor = getBackground(model, instance) ?? style.row.backgroundColor;
  // True when background and text are both light or both dark, such as white on white. The text
  // then gets contrastColor, in a copy, since the style object isn't this component's own.
  const isHidden = isLight(backgroundColor) === isLight(style.text?.color);
  const looks = isHidden
    ? { ...style, text: { ...style.text, color: style.contrastColor } }
    : style;

  return (
    <Touchable
      styleName="horizontal v-center"
      style={{ ...style.row, backgroundColor }}
      onPress={onPress}
    >
      {picture ? <Image source={{ uri: picture }} skipTransform style={style.picture} /> : null}
      {pictureFields.length > 0 && !picture ? (
        <View styleName="center" style={[style.picture, style.noPicture]}>
          <Icon name="take-a-photo" />
        </View>
      ) : null}
      <View styleName="flexible" style={style.lines}>
        {lines.map((field) => (
          <FieldLine
            key={field.key}
            field={field}
            model={model}
            instance={instance}
            style={looks}
          />
        ))}
        {pdf ? (
          <PelnaButton
            styleName="general sm-pelna-button"
            viewStyle={style.pdf}
            buttonStyle={style.pdfButton}
            onPress={() => openURL(pdf)}
          >
            <Icon name="file-pdf" stroke={style.pdfIconColor} />
            <Text>{I18n.t(ext('cmsListScreen.fileOpenButtonText'))}</Text>
          </PelnaButton>
        ) : null}
      </View>
    </Touchable>
  );
}
