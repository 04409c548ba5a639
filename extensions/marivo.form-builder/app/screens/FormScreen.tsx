/*
 * Shows one form as a screen of its own, with the member's earlier submissions below it. The route
 * gives the form's id, and useForm turns it into the form, its data and the functions that change
 * and send them. Fields report their input by key through change, and the button calls submit.
 * While the form is being sent or can't be found, a spinner or MissingForm stands in its place.
 */
import { useSelector } from 'react-redux';
import { isAuthenticated } from '~/extensions/marivo.auth/app/state/selectors';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { PelnaHtml } from '~/extensions/marivo.pelnova/app/components/PelnaHtml';
import { useOrderList } from '~/extensions/marivo.pelnova/app/services/requests/orderLists';
import { useLoadWhenDue } from '~/extensions/marivo.pelnova/app/services/requests/useLoadWhenDue';
import { LoadFailedView } from '~/extensions/trellik.application/app/components/LoadFailedView';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import {
  getRouteParams,
  navigateTo,
} from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import {
  Caption,
  connectStyle,
  Divider,
  EmptyStateView,
  KeyboardAwareScrollView,
  Screen,
  Spinner,
  type Style,
  Text,
  Title,
} from '~/platform/kit';
import { getListState } from '~/platform/resource-store';
import { FormScreenField } from '../components/FormScreenField';
import { FormSections } from '../components/FormSections';
import { PreviousSubmissions } from '../components/PreviousSubmissions';
import { ext } from '../const';
import { submissionsOf } from '../services/submitForm';
import { type SubmissionOptions, useForm } from '../services/useForm';
import { fetchAppForms } from '../state/actions';
import { getAppFormsStatus, getFormSubmissions } from '../state/selectors';

const text = textsOf(ext('formScreen'));

/**
 * Stands in when the id leads to no form, hence the empty list passed to getListState. A failed
 * load offers another try and "empty" brings a message; in any other state the spinner turns.
 */
function MissingForm() {
  const dispatch = useAppDispatch();
  const state = getListState(useSelector(getAppFormsStatus), []);
  if (state === 'failed') return <LoadFailedView onRetry={() => dispatch(fetchAppForms())} />;
  return state === 'empty' ? (
    <EmptyStateView icon="about" message={text('empty')} />
  ) : (
    <Spinner styleName="xl-gutter-top" />
  );
}

interface Params extends SubmissionOptions {
  formId?: string;
}

function FormScreenView({ style, ...props }: ScreenProps & { style: Style }) {
  // The success alert is on unless the route turns it off with false.
  const { formId, shortcut, showSuccessAlert = true, onFormSubmit } = getRouteParams<Params>(props);
  // An empty formId also gives way to the shortcut: formId "" with a form_id of "12" results in
  // "12".
  const id: string = formId || shortcut?.settings?.form_id || '';
  const { form, data, isSending, submit, change } = useForm(id, { showSuccessAlert, onFormSubmit });
  const submissions = useSelector((state) => getFormSubmissions(state, id));
  const isLoggedIn = useSelector(isAuthenticated);

  // They load at the start of the app, and are due again after a change of the language.
  useLoadWhenDue(getAppFormsStatus, fetchAppForms);
  // Earlier submissions are asked for only with a login and an id. The hook itself runs in each
  // render, before the early returns below, as React needs the same order of hooks every time.
  useOrderList(isLoggedIn && id ? submissionsOf(id) : undefined);

  // The spinner replaces the fields and the button, so the form can't be sent twice by a second
  // press. What was entered survives because useForm is called in this component, which stays
  // mounted; the fields mount again afterwards and read their values from data.
  if (isSending) {
    return (
      <Screen testID="screen.form">
        <Spinner styleName="xl-gutter-top" />
      </Screen>
    );
  }
  if (!form) {
    return (
      <Screen testID="screen.form">
        <MissingForm />
      </Screen>
    );
  }
  // A definition without the hide flag shows the history. Without a login it stays hidden, even if
  // submissions are still in the store.
  const showsHistory =
    isLoggedIn && submissions.length > 0 && !form.form_definition?.hide_form_submission_history;
  // With "handled", a press on the button while the keyboard is open reaches the button at once
  // instead of only closing the keyboard. The detail screen gets the submission and the form
  // themselves as parameters, not their ids.
  return (
    <Screen testID="screen.form">
      <KeyboardAwareScrollView keyboardShouldPersistTaps="handled">
        <Title styleName="h-center lg-gutter-top md-gutter-horizontal">{form.title}</Title>
        {form.description ? <PelnaHtml html={form.description} /> : null}
        <FormSections
          definition={form.form_definition}
          renderField={(field) => (
            <FormScreenField field={field} value={data[field.key]} change={change} style={style} />
          )}
        />
        <Divider styleName="line" />
        <Caption styleName="h-center md-gutter">{text('requiredFieldAlertText')}</Caption>
        <PelnaButton
          testID="button.submit"
          iconName="submit_form"
          viewStyle={style.submitButton}
          onPress={submit}
        >
          <Text>{text('sendButtonText')}</Text>
        </PelnaButton>
        {showsHistory ? (
          <PreviousSubmissions
            submissions={submissions}
            onPress={(item) => navigateTo(ext('FormSubmissionDetailScreen'), { item, form })}
          />
        ) : null}
      </KeyboardAwareScrollView>
    </Screen>
  );
}

/** A form that the club has defined, and what the member has sent with it. */
export const FormScreen = connectStyle(ext('FormScreen'))(FormScreenView);
