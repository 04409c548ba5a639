import { Divider, type Style, Text, View } from '~/platform/kit';
import type { AccountField } from './accountFields';

interface Props {
  fields: AccountField[];
  /** A tap on a value edits the profile. */
  onPress?: () => void;
  style: Style;
}

/** What the account says, as pairs of label and value. */
export const AccountFields = ({ fields, onPress, style }: Props) =>
  fields.map(({ label, value }, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: labels may repeat or be empty.
    <View key={index}>
      <View style={style.itemContainer}>
        <Text>{label}</Text>
        <Text style={style.itemValue} onPress={onPress} testID={`account.field.${label}`}>
          {value}
        </Text>
      </View>
      <Divider styleName="line" style={style.divider} />
    </View>
  ));
