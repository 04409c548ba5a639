import { useCallback, useState } from 'react';
import { useSelector } from 'react-redux';
import { getUser, isAuthenticated } from '~/extensions/marivo.auth/app/state/selectors';
import { loadOrderList } from '~/extensions/marivo.pelnova/app/services/requests/orderLists';
import { useSingleRun } from '~/extensions/marivo.pelnova/app/services/useSingleRun';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { Alert } from '~/platform/kit';
import { ext } from '../const';
import { getAppFormById, getAppForms } from '../state/selectors';
import type { AppForm, FormField } from '../state/types';
import { alertMissingFields, getChoice, getFields, getInitialFormData } from './formValues';
import { submissionsOf, submitForm } from './submitForm';
import { isFilled } from './validateFormData';

export interface SubmissionOptions {
  showSuccessAlert?: boolean;
  /** Called after each attempt to send, whether or not it worked. */
  onFormSubmit?: () => void;
}

function addPlaceholder(field: FormField): FormField {
  if (field.type !== 'select' || !field.placeholder) return field;
  return {
    ...field,
    options: [{ key: '', name: field.placeholder }, ...(field.options ?? [])],
  };
}

/** The form, with a first option in every drop-down that names one for "no choice". */
function findForm(forms: unknown, id: string): AppForm | undefined {
  const form = getAppFormById(forms, id);
  const sections = form?.form_definition?.sections?.map((section) => ({
    ...section,
    fields: section.fields?.map(addPlaceholder),
  }));
  return form && { ...form, form_definition: { ...form.form_definition, sections } };
}

/** The first option of a drop-down may stand for no choice. */
const isAnswered = (field: FormField, value: unknown) =>
  isFilled(field, field.type === 'select' ? getChoice(value) : value);

/** A form of the backend, what the member enters, and the way to send it. */
export function useForm(formId: string, { showSuccessAlert, onFormSubmit }: SubmissionOptions) {
  const dispatch = useAppDispatch();
  const forms = useSelector(getAppForms);
  const user = useSelector(getUser);
  const isLoggedIn = useSelector(isAuthenticated);

  const [source, setSource] = useState(forms);
  const [form, setForm] = useState(() => findForm(forms, formId));
  const [data, setData] = useState(() => getInitialFormData(form?.form_definition, user));
  // The screen may be there before the forms are, or know them from the last run only.
  if (forms && forms !== source) {
    const next = findForm(forms, formId);
    setSource(forms);
    setForm(next);
    setData((entered) => ({ ...getInitialFormData(next?.form_definition, user), ...entered }));
  }

  const { isRunning: isSending, run } = useSingleRun();

  async function send(sent: AppForm) {
    const finish = () => {
      // What the member has entered since stays.
      setData((now) => (now === data ? getInitialFormData(sent.form_definition, user) : now));
      if (isLoggedIn) dispatch(loadOrderList(submissionsOf(sent.id))).catch(() => undefined);
      if (showSuccessAlert) {
        Alert.alert(
          I18n.t(ext('formScreen.submitSuccessTitle')),
          I18n.t(ext('formScreen.submitSuccessMessage')),
        );
      }
    };
    if (await dispatch(submitForm(sent, data, finish))) finish();
  }

  function submit() {
    if (!form || isSending) return;
    if (!getFields(form.form_definition).every((field) => isAnswered(field, data[field.key]))) {
      alertMissingFields();
      return;
    }
    run(async () => {
      await send(form);
      if (typeof onFormSubmit === 'function') onFormSubmit();
    });
  }

  /** Takes the new value, or a function that makes it from the old one. */
  const change = useCallback(
    (key: string, value: unknown) =>
      setData((old) => ({ ...old, [key]: typeof value === 'function' ? value(old[key]) : value })),
    [],
  );
  return { form, data, isSending, submit, change };
}
