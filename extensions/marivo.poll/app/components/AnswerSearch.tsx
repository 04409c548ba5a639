import { useEffect, useState } from 'react';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Button, changeColorAlpha, type Style, Text, TextInput, View } from '~/platform/kit';
import { ext } from '../const';

const TYPING_PAUSE = 1000;

interface Props {
  /** Hears what to look for when the member has stopped typing; absent: there is no search. */
  onSearch?: (text: string) => void;
  /** Absent: the question takes no scanned answer. */
  onScan?: () => void;
  style: Style;
}

/** Finds an answer in a long list, or takes it from a code. */
export function AnswerSearch({ onSearch, onScan, style }: Props) {
  const [text, setText] = useState('');

  // biome-ignore lint/correctness/useExhaustiveDependencies: only typing starts the pause anew
  useEffect(() => {
    if (!onSearch) return;
    const timer = setTimeout(() => onSearch(text), TYPING_PAUSE);
    return () => clearTimeout(timer);
  }, [text]);

  if (!onSearch && !onScan) return null;
  return (
    <View styleName="horizontal md-gutter">
      {onSearch ? (
        <TextInput
          value={text}
          onChangeText={setText}
          placeholder={I18n.t(ext('pollQuestionScreen.searchPlaceholderText'))}
          placeholderTextColor={changeColorAlpha(style.textInputTextColor, 0.5)}
          selectionColor={style.textInputTextColor}
          maxLength={15}
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="done"
          style={[style.searchTextInputStyle, !onScan && style.singleControl]}
        />
      ) : null}
      {onScan ? (
        <Button
          onPress={onScan}
          style={[style.redeemCouponButtonStyle, !onSearch && style.singleControl]}
        >
          <Text>QR Scan</Text>
        </Button>
      ) : null}
    </View>
  );
}
