import { useCallback, useState } from 'react';
import { useSelector } from 'react-redux';
import { getUser, isAuthenticated } from '~/extensions/marivo.auth/app/state/selectors';
import {
  getErrorMessage,
  getErrorTitle,
} from '~/extensions/marivo.pelnova/app/services/requests/errorTexts';
import {
  mayHaveArrived,
  showUnanswered,
} from '~/extensions/marivo.pelnova/app/services/requests/sendOnce';
import { useSingleRun } from '~/extensions/marivo.pelnova/app/services/useSingleRun';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { Alert } from '~/platform/kit';
import { ext } from '../const';
import { fetchFormSubmissions, hasNewSubmission, sendForm } from '../state/actions';
import { getAppFormById, getAppForms, getFormSubmissions } from '../state/selectors';
import type { AppForm, FormField } from '../state/types';
import { errorMessages, errorTitles } from './errorTexts';
import { getSubmissionBody } from './formBody';
import { alertMissingFields, getChoice, getFields, getInitialFormData } from './formValues';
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
  const submissions = useSelector((state) => getFormSubmissions(state, formId));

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

  /** Tells of a form that wasn't sent, or perhaps was; gives whether it has arrived after all. */
  async function explainFailure(error: unknown, { id, form_definition: definition }: AppForm) {
    if (!mayHaveArrived(error)) {
      const code = 'UNEXPECTED_ERROR';
      Alert.alert(getErrorTitle(code, errorTitles), getErrorMessage(code, errorMessages));
      return false;
    }
    if (isLoggedIn && (await dispatch(hasNewSubmission(id, submissions)))) return true;
    const hasHistory = isLoggedIn && !definition?.hide_form_submission_history;
    const parts = hasHistory ? ['unanswered', 'lookAtSubmissions'] : ['unanswered'];
    showUnanswered(parts.map((part) => I18n.t(ext(`formScreen.${part}`))).join(' '));
    return false;
  }

  async function send(sent: AppForm) {
    const { id, form_definition: definition } = sent;
    try {
      await dispatch(sendForm(id, getSubmissionBody(data, definition)));
    } catch (error) {
      console.warn('Error occurred while sending form data ->', error);
      if (!(await explainFailure(error, sent))) return;
    }
    setData(getInitialFormData(definition, user));
    if (isLoggedIn) dispatch(fetchFormSubmissions(id));
    if (showSuccessAlert) {
      Alert.alert(
        I18n.t(ext('formScreen.submitSuccessTitle')),
        I18n.t(ext('formScreen.submitSuccessMessage')),
      );
    }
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
