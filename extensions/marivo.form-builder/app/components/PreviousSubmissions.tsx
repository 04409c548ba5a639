/*
 * Lists sent forms as rows with their time and hands the pressed submission to onPress. It relies
 * on the order it gets and doesn't sort by time.
 */
import dayjs from 'dayjs';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Caption, Divider, Icon, Row, Text, Touchable, View } from '~/platform/kit';
import { ext } from '../const';
import type { FormSubmission } from '../state/types';

interface Props {
  /** Oldest first. */
  submissions: FormSubmission[];
  onPress: (submission: FormSubmission) => void;
}

/**
 * The time appears in the phone's time zone; a submission without one shows a dash.
 */
const formatTime = (time?: string) => (time ? dayjs(time).format('DD.MM.YYYY HH:mm:ss') : '–');

/** What the member has sent before, the newest on top. */
export function PreviousSubmissions({ submissions, onPress }: Props) {
  // The list is copied first, because reverse changes an array in place and this one belongs to
  // the caller. The index counts from the newest, which therefore has no line above it.
  return (
    <>
      <Divider styleName="section-header">
        <Caption>{I18n.t(ext('formScreen.previousSubmissionsCaption'))}</Caption>
      </Divider>
      {[...submissions].reverse().map((submission, index) => (
        <View key={submission.id}>
          {index > 0 ? <Divider styleName="line" /> : null}
          <Touchable accessibilityRole="button" onPress={() => onPress(submission)}>
            <Row>
              <View styleName="vertical">
                <Text>{formatTime(submission.created)}</Text>
              </View>
              <Icon name="right-arrow" styleName="disclosure" />
            </Row>
          </Touchable>
        </View>
      ))}
    </>
  );
}
