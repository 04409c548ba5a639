/*
 * Shows the input for one poll question: radio buttons, check boxes or a text field, depending on
 * the question's type. The component keeps no state of its own. What the member has entered comes
 * in as entry, and each change goes out through onChange as a new entry, which the parent must
 * pass back in for the screen to follow. The rules for searching and choosing lie in the answers
 * service.
 */
import type { ReactElement } from 'react';
import { PelnaCheckBox } from '~/extensions/marivo.pelnova/app/components/PelnaCheckBox';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { RadioButtons, type Style, Text, TextInput, Touchable, View } from '~/platform/kit';
import { ext } from '../const';
import { choose, type Entry, searchAnswers } from '../services/answers';
import type { PollQuestion } from '../state/types';

interface Props {
  question: PollQuestion;
  /** Only answers that contain it are offered. */
  search: string;
  /**
   * Holds chosen keys and typed text side by side; changing one carries the other along unchanged.
   */
  entry: Entry;
  onChange: (entry: Entry) => void;
  style: Style;
}

const text = textsOf(ext('pollQuestionScreen'));

/** The answers to choose from, or a field for one's own words. */
export function AnswerInput({ question, search, entry, onChange, style }: Props): ReactElement {
  const answers = searchAnswers(question, search);
  // Hands the full list of chosen keys to choose, including those that the search hides at the
  // moment, so filtering does not lose a choice.
  const pick = (key: string) => onChange({ ...entry, chosen: choose(question, entry.chosen, key) });

  // The notice needs a search term: a question that simply has no answers shows an empty list
  // instead.
  if (search && answers.length === 0) {
    return <Text styleName="h-center md-gutter">{text('noSearchResultsText')}</Text>;
  }
  // There is no default branch. Under strict type checking, a new question type then fails to
  // compile here, because the function could end without an element.
  switch (question.type) {
    case 'selection':
      // A selection shows a single key, the first of the chosen ones; with nothing chosen it is
      // undefined and no button is marked.
      return (
        <View style={style.answers}>
          <RadioButtons
            options={answers.map(({ key, answer }) => ({ label: answer, value: key }))}
            selectedValue={entry.chosen[0]}
            onSelect={pick}
            innerColor={style.radioButtonColor}
            outerColor={style.radioButtonColor}
            size={style.radioButtonSize}
            labelStyle={style.radioButtonLabelStyle}
          />
        </View>
      );
    case 'multiple-selection':
      // Check box and label are separate touch targets, so both call pick with the same key. The
      // box also gets the answer as its accessibility label, since the visible text lies outside
      // it.
      return (
        <View style={style.answers}>
          {answers.map(({ key, answer }) => (
            <View key={key} styleName="horizontal" style={style.checkBoxRow}>
              <PelnaCheckBox
                checked={entry.chosen.includes(key)}
                onChange={() => pick(key)}
                accessibilityLabel={answer}
                style={style.checkBox}
              />
              <Touchable onPress={() => pick(key)} style={style.checkBoxLabel}>
                <Text>{answer}</Text>
              </Touchable>
            </View>
          ))}
        </View>
      );
    case 'text':
      // The theme's input style is spread as props and comes first, so the settings after it, such
      // as multiline and value, cannot be overridden by a theme.
      return (
        <View style={style.textContainerStyle}>
          <TextInput
            {...style.textInputStyle}
            multiline
            spellCheck={false}
            autoCorrect={false}
            placeholder={text('textInputPlaceholder')}
            value={entry.text}
            onChangeText={(typed) => onChange({ ...entry, text: typed })}
          />
        </View>
      );
  }
}
