import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { Caption, Divider, Screen, ScrollView, Text, Title } from '~/platform/kit';
import { ext } from '../const';
import { getFields } from '../services/formValues';
import type { AppForm, FormSubmission } from '../state/types';

interface Params {
  item: FormSubmission;
  form: AppForm;
}

/** What the member sent with a form one time. */
export function FormSubmissionDetailScreen(props: ScreenProps) {
  const { item, form } = getRouteParams(props) as unknown as Params;
  const fields = new Map(
    getFields(form.form_definition)
      .filter(({ type }) => type !== 'image' && type !== 'file')
      .map(({ key, name }) => [key, name]),
  );
  return (
    <Screen>
      <ScrollView>
        <Title styleName="h-center lg-gutter-top md-gutter-horizontal">{form.title}</Title>
        <Divider />
        <Divider styleName="section-header">
          <Caption>{I18n.t(ext('formSubmissionDetailScreen.previousEntriesCaption'))}</Caption>
        </Divider>
        {Object.entries(item.data ?? {}).map(([key, value]) =>
          fields.has(key) ? (
            <Text key={key} styleName="md-gutter-horizontal sm-gutter-vertical">
              {fields.get(key)}: {String(value)}
            </Text>
          ) : null,
        )}
      </ScrollView>
    </Screen>
  );
}
