import { Fragment, type ReactNode } from 'react';
import { Caption, Divider } from '~/platform/kit';
import type { FormDefinition, FormField } from '../state/types';

interface Props {
  definition?: FormDefinition;
  renderField: (field: FormField) => ReactNode;
}

/** The fields of a form below the names of their sections. */
export const FormSections = ({ definition, renderField }: Props) =>
  definition?.sections?.map(({ name, fields = [] }, section) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a form's sections never move
    <Fragment key={section}>
      {name ? (
        <Divider styleName="section-header">
          <Caption>{name}</Caption>
        </Divider>
      ) : null}
      {fields.map((field, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: nor do its fields, which may lack a key
        <Fragment key={position}>{renderField(field)}</Fragment>
      ))}
    </Fragment>
  ));
