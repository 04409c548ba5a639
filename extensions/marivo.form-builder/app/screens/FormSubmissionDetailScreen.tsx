/*
 * Shows one stored submission under the title of its form, as a line of text for each answer. The
 * route hands over both records: the submission brings the raw answers by key, the form the names
 * and types that make them readable. Each answer is matched to its field by key and put into words
 * by getAnswerText.
 */
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { needsRecord } from '~/extensions/trellik.navigation/app/components/needsRecord';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { Caption, Divider, Screen, ScrollView, Text, Title } from '~/platform/kit';
import { ext } from '../const';
import { getFields } from '../services/formValues';
import { getAnswerText } from '../services/getAnswerText';
import type { AppForm, FormSubmission } from '../state/types';

interface Params {
  item: FormSubmission;
  form: AppForm;
}

function FormSubmissionDetail(props: ScreenProps) {
  const { item, form } = getRouteParams<Params>(props);
  // Pictures and files are left out of the map, so the lookup below finds no field for their
  // answers and they aren't rendered.
  const fields = new Map(
    getFields(form.form_definition)
      .filter(({ type }) => type !== 'image' && type !== 'file')
      .map((field) => [field.key, field]),
  );
  return (
    <Screen>
      <ScrollView>
        <Title styleName="h-center lg-gutter-top md-gutter-horizontal">{form.title}</Title>
        <Divider />
        <Divider styleName="section-header">
          <Caption>{I18n.t(ext('formSubmissionDetailScreen.previousEntriesCaption'))}</Caption>
        </Divider>
        {Object.entries(item.data ?? {}).map(([key, answer]) => {
          // The lines follow the order of the stored data, not that of the form. An answer whose
          // key the form doesn't have gives undefined here and is skipped.
          const field = fields.get(key);
          return field ? (
            <Text key={key} styleName="md-gutter-horizontal sm-gutter-vertical">
              {field.name}: {getAnswerText(field, answer)}
            </Text>
          ) : null;
        })}
      </ScrollView>
    </Screen>
  );
}

/** What the member sent with a form one time. */
export const FormSubmissionDetailScreen = needsRecord('form', FormSubmissionDetail);
