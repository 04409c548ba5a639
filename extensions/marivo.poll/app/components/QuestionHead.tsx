/*
 * Draws the head of a question: its number with the mark for required or optional, the question
 * itself and the description. A long description starts folded and gets a button that switches
 * between the short and the full form.
 */
import { useState } from 'react';
import { PelnaHtml } from '~/extensions/marivo.pelnova/app/components/PelnaHtml';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { type Style, Text, Title, Touchable, View } from '~/platform/kit';
import { ext } from '../const';
import { fold, isLong } from '../services/answers';
import type { PollQuestion } from '../state/types';

interface Props {
  question: PollQuestion;
  /** From 0. */
  index: number;
  /**
   * With a count of 5 and an index of 2 the member reads number 3, then "/5". A poll with one
   * question shows neither number nor mark.
   */
  count: number;
  style: Style;
}

const text = textsOf(ext('pollQuestionScreen'));

/** What is asked, where the member stands, and whether the answer can be left out. */
export function QuestionHead({ question, index, count, style }: Props) {
  // Lost when the head is unmounted, which QuestionForm does while a text answer is typed: the
  // description comes back folded.
  const [isFolded, setFolded] = useState(true);
  const { question_text, description, required } = question;
  const html = isFolded ? fold(description) : description;
  return (
    <>
      {count > 1 ? (
        <Text
          styleName="h-end md-gutter-horizontal md-gutter-top"
          style={style.requiredOrOptionalText}
        >
          {text('questionNumber', { count: index + 1 })}/{count}
          {required ? ' *' : ' [optional]'}
        </Text>
      ) : null}
      <Title styleName="h-center md-gutter">{question_text}</Title>
      {html ? <PelnaHtml html={html} /> : null}
      {isLong(description) ? (
        <Touchable accessibilityRole="button" onPress={() => setFolded(!isFolded)}>
          <View styleName="md-gutter-horizontal sm-gutter-bottom">
            <Text style={style.showDescriptionButtonText}>
              {text(isFolded ? 'descriptionButtonShowMore' : 'descriptionButtonShowLess')}
            </Text>
          </View>
        </Touchable>
      ) : null}
    </>
  );
}
