/*
 * Shows one question, collects the entry and hands it on when the button is pressed. AnswerSearch
 * sets the search text, AnswerInput reads it and reports each changed entry, and finish lets
 * findMissing judge the entry before onDone gets it. Entry and search are local state that a
 * changed question does not reset, so the parent has to give each question its own key.
 */
import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { LENGTH_OF_A_DOUBLE_PRESS } from '~/platform/device/double-press';
import { Keyboard } from '~/platform/device/system';
import { Alert, connectStyle, ScrollView, type Style, Text, View } from '~/platform/kit';
import { ext } from '../const';
import { EMPTY_ENTRY, type Entry } from '../services/answers';
import { useKeyboardHeight } from '../services/useKeyboardHeight';
import type { PollQuestion } from '../state/types';
import { AnswerInput } from './AnswerInput';
import { AnswerSearch } from './AnswerSearch';
import { QuestionHead } from './QuestionHead';

interface Props {
  question: PollQuestion;
  /** From 0. */
  index: number;
  count: number;
  isLast: boolean;
  /** A vote is under way. */
  isSending: boolean;
  /** The key of the text that asks for a missing answer. */
  findMissing: (entry: Entry) => string | undefined;
  onDone: (entry: Entry) => void;
  /** Absent: codes are scanned elsewhere. */
  onScan?: () => void;
  style: Style;
}

/** Takes the place of the navigation bar. */
const ABOVE_FIELD = 90;

const text = textsOf(ext('pollQuestionScreen'));

/** The second press of a double press would answer the question that has just come. */
function useIsReady() {
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    // Until this has run, the button's wrapper lets no touches through. Clearing it on unmount
    // stops the timer of a form that is already gone.
    const timer = setTimeout(() => setReady(true), LENGTH_OF_A_DOUBLE_PRESS);
    return () => clearTimeout(timer);
  }, []);
  return isReady;
}

function QuestionFormView({
  question,
  index,
  count,
  isLast,
  isSending,
  findMissing,
  onDone,
  onScan,
  style,
}: Props) {
  const [entry, setEntry] = useState(EMPTY_ENTRY);
  const [search, setSearch] = useState('');
  const isReady = useIsReady();
  const keyboardHeight = useKeyboardHeight();
  const { height } = useWindowDimensions();
  const isText = question.type === 'text';
  // Only a text question makes room for the keyboard. With other types the keyboard can belong to
  // the search field, and hiding the head would remove that field while the member types in it.
  const isTyping = isText && keyboardHeight > 0;

  function finish() {
    // What comes back is the key of a text, not the text itself. With one, the alert shows and the
    // entry stays as it is, so the member can complete it and press again.
    const request = findMissing(entry);
    if (request) {
      Alert.alert(text('questionValidationAlertTitle'), text(request));
      return;
    }
    Keyboard.dismiss();
    onDone(entry);
  }

  // While a text is typed, the lower block gets a fixed height: a window of 800 and a keyboard of
  // 300 leave 800 - 300 - 90 = 410, so the button ends above the keyboard. Handled taps let that
  // button take the first press instead of losing it to closing the keyboard.
  return (
    <ScrollView contentContainerStyle={style.content} keyboardShouldPersistTaps="handled">
      {isTyping ? null : (
        <>
          <QuestionHead question={question} index={index} count={count} style={style} />
          <AnswerSearch
            onSearch={question.enable_search ? setSearch : undefined}
            onScan={question.enable_qr_code_scan ? onScan : undefined}
            style={style}
          />
        </>
      )}
      <View
        styleName={isText && !isTyping ? 'flexible' : undefined}
        style={isTyping && { height: height - keyboardHeight - ABOVE_FIELD, paddingTop: 30 }}
      >
        <AnswerInput
          question={question}
          search={search}
          entry={entry}
          onChange={setEntry}
          style={style}
        />
        <View styleName="md-gutter-vertical" pointerEvents={isReady ? 'auto' : 'none'}>
          <PelnaButton loading={isSending} onPress={finish}>
            <Text>{text(isLast ? 'finishPollButtonText' : 'nextQuestionButtonText')}</Text>
          </PelnaButton>
        </View>
      </View>
    </ScrollView>
  );
}

/** One question with its answers. It belongs to the question: the next one needs a new form. */
export const QuestionForm = connectStyle(ext('PollQuestionScreen'))(QuestionFormView);
