/*
 * Draws one row of a poll's results: the place, the answer and, if asked for, the vote count and a
 * bar. It reports its height to the parent after layout, and PollResultScreen adds these heights
 * up to find where to scroll.
 */
import type { LayoutChangeEvent } from 'react-native';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Caption, connectStyle, ProgressBar, type Style, Text, Title, View } from '~/platform/kit';
import { ext } from '../const';
import type { PollResultRow } from '../state/types';

interface Props {
  row: PollResultRow;
  /** From 1. */
  position: number;
  /** The member's own answer. */
  isHighlighted: boolean;
  showsVotes: boolean;
  /** What fills the bar; absent: there is none. */
  maxVotes?: number;
  /** Hears how high the row is: a long answer needs more room. */
  onMeasured: (height: number) => void;
  style: Style;
}

function ResultRowView({
  row,
  position,
  isHighlighted,
  showsVotes,
  maxVotes,
  onMeasured,
  style,
}: Props) {
  // Missing votes count as 0, which keeps the bar's division from yielding NaN.
  const { answer_text, votes = 0 } = row;
  // The member's own answer differs only in the component that draws its text.
  const Answer = isHighlighted ? Title : Text;
  // With 30 votes and a maxVotes of 40 the bar is filled to 0.75. A maxVotes of 0 gives an empty
  // bar instead of a division by zero, and undefined leaves the bar out.
  return (
    <View
      styleName="horizontal v-center md-gutter-horizontal"
      style={style.row}
      onLayout={({ nativeEvent }: LayoutChangeEvent) => onMeasured(nativeEvent.layout.height)}
    >
      <View styleName="center" style={style.rank}>
        <Text maxFontSizeMultiplier={1.2} style={style.rankStyle}>
          {position}.
        </Text>
      </View>
      <View style={style.answer}>
        <View styleName="horizontal v-center space-between">
          <Answer style={style.answerText}>{answer_text}</Answer>
          {showsVotes ? (
            <Caption style={style.votes}>
              {I18n.t(ext('pollResultScreen.votesText'), { count: votes })}
            </Caption>
          ) : null}
        </View>
        {maxVotes === undefined ? null : (
          <ProgressBar
            progress={maxVotes ? votes / maxVotes : 0}
            width={null}
            height={8}
            borderWidth={0}
            borderRadius={0}
            color={style.progressBarColor}
          />
        )}
      </View>
    </View>
  );
}

/** An answer with its place, its votes and a bar. */
export const ResultRow = connectStyle(ext('PollResultScreen'))(ResultRowView);
