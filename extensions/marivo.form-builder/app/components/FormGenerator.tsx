/*
 * Draws a form within another component and keeps the entered values in one object, under the keys
 * of the fields. A change replaces that object, and an effect then reports it to onFormChange. The
 * functions for checking and preparing the data hang on the exported component, so the embedding
 * screen gets them with the same import.
 */
import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { getUser } from '~/extensions/marivo.auth/app/state/selectors';
import { PelnaHtml } from '~/extensions/marivo.pelnova/app/components/PelnaHtml';
import { isNonEmptyString } from '~/extensions/marivo.pelnova/app/services/format/text';
import { connectStyle, getTestProps, type Style } from '~/platform/kit';
import { ext } from '../const';
import { prepareDataForSubmission } from '../services/formBody';
import { type FormValues, getInitialFormData } from '../services/formValues';
import { validateFormData } from '../services/validateFormData';
import type { AppForm } from '../state/types';
import { FormField } from './FormField';
import { FormSections } from './FormSections';

export interface FormGeneratorProps {
  form?: Partial<AppForm>;
  /** Hears of the initial data at once, and of every change. */
  onFormChange: (data: FormValues) => void;
}

function FormGeneratorView({ form, onFormChange, style }: FormGeneratorProps & { style: Style }) {
  const user = useSelector(getUser);
  // Built for the first render only; to start over with another form, the component has to be
  // mounted anew.
  const [data, setData] = useState(() => getInitialFormData(form?.form_definition, user));

  // The ref lets the effect depend on data alone. With the callback as a dependency, a parent that
  // passes a new function each time and sets state in it would cause endless reports.
  const report = useRef(onFormChange);
  report.current = onFormChange;
  useEffect(() => report.current(data), [data]);

  if (!form || Object.keys(form).length === 0) return null;
  return (
    <>
      {form.description ? <PelnaHtml html={form.description} /> : null}
      <FormSections
        definition={form.form_definition}
        renderField={(field) => (
          <FormField
            field={field}
            value={data[field.key]}
            onChange={(value) => {
              // Starts from the old data, so two changes before the next render are both kept.
              // Input to a field without a usable key isn't stored.
              if (isNonEmptyString(field.key)) setData((old) => ({ ...old, [field.key]: value }));
            }}
            testProps={getTestProps(`formGenerator.${field.key}`)}
            style={style}
          />
        )}
      />
    </>
  );
}

/** A form inside another screen, which keeps and sends what the member enters. */
export const FormGenerator = Object.assign(connectStyle(ext('FormGenerator'))(FormGeneratorView), {
  validateFormData,
  prepareDataForSubmission,
});
