/*
 * Turns the configured sections into a form: sections hold rows, rows hold components, and a
 * component becomes an attribute of the member, a custom field or the switch for push
 * notifications. Blocks with another name than "section" are skipped, and a component appears only
 * if the member's stored attributes meet its requirements. hasUserField searches the same tree
 * without drawing it, so that the street field can know whether the house number is placed
 * elsewhere. MaterialField also works on its own, for a form without sections.
 */
import type { UserRecord } from '~/extensions/marivo.auth/app/state/types';
import { type Style, Text, View } from '~/platform/kit';
import { areRequirementsMet } from '../areRequirementsMet';
import { getStoredAttribute } from '../getStoredAttribute';
import { PushNotificationsSwitch } from '../PushNotificationsSwitch';
import { MaterialCustomField } from './MaterialCustomField';
import { MaterialUserField } from './MaterialUserField';
import type { FieldProps, MaterialForm } from './materialForm';

/** A block of the form as the client's settings describe it. */
export interface FormSection {
  name?: string;
  props?: { title?: string; children?: FormRow[] };
}

interface FormRow {
  /** "row" puts the fields beside one another. */
  layout?: string;
  components?: FormComponent[];
}

interface FormComponent {
  name?: string;
  /**
   * Partly the settings of a field, partly whatever a named component takes, hence the open index.
   */
  props?: Partial<FieldProps> & { style?: Style; [prop: string]: unknown };
  requirements?: unknown;
}

/** What the form may hold beside its fields. */
const COMPONENTS: Record<string, typeof PushNotificationsSwitch> = { PushNotificationsSwitch };

const isSection = ({ name }: FormSection) => name?.toLowerCase() === 'section';

/**
 * Requirements are checked against the stored record and not against what is being typed, so a
 * component doesn't come or go while the member fills in the form.
 */
const isDrawn = ({ requirements }: FormComponent, user: UserRecord) =>
  areRequirementsMet(requirements, (key) => getStoredAttribute(user, key));

/** Whether the sections hold an attribute by itself, for this member. */
export const hasUserField = (sections: FormSection[], attribute: string, user: UserRecord) =>
  sections
    .filter(isSection)
    .flatMap(({ props }) => props?.children ?? [])
    .flatMap(({ components = [] }) => components)
    .some(
      (component) =>
        component.props?.key === attribute &&
        component.props.type !== 'custom_user_field' &&
        isDrawn(component, user),
    );

interface ComponentProps {
  form: MaterialForm;
  component: FormComponent;
  containerStyle?: Style;
}

export function MaterialField({
  form,
  field,
  containerStyle,
}: {
  form: MaterialForm;
  field: FieldProps;
  containerStyle?: Style;
}) {
  // A field without a type counts as an attribute of the member; only an explicit
  // custom_user_field leads to the other component.
  const Field = field.type === 'custom_user_field' ? MaterialCustomField : MaterialUserField;
  return <Field form={form} field={field} containerStyle={containerStyle} />;
}

function ConfiguredComponent({ form, component, containerStyle }: ComponentProps) {
  const { name = '', props = {} } = component;
  if (!isDrawn(component, form.editing.user)) return null;
  // Object.hasOwn keeps inherited names out: for a component called "toString", a plain lookup in
  // COMPONENTS would find a function and try to draw it.
  if (Object.hasOwn(COMPONENTS, name)) {
    const Component = COMPONENTS[name];
    // The form's container, label and divider come after the configured style and replace its
    // entries of the same name; its other entries remain.
    const { fieldContainer, fieldLabel, divider } = form.style;
    return (
      <Component
        {...props}
        style={{ ...props.style, container: fieldContainer, label: fieldLabel, divider }}
      />
    );
  }
  // Reached by names that are not in the table. Without a key there is no attribute to draw, and
  // with one the cast to FieldProps holds.
  return props.key ? (
    <MaterialField form={form} field={props as FieldProps} containerStyle={containerStyle} />
  ) : null;
}

/**
 * In a row each field starts from flex 1, and all but the last add rowFieldContainer: of three
 * components, indexes 0 and 1 get it because they are below 2. Outside a row containerStyle stays
 * undefined, which the street field takes as a sign that it has the full width.
 */
function ConfiguredRow({ form, row }: { form: MaterialForm; row: FormRow }) {
  const isRow = row.layout === 'row';
  const components = row.components ?? [];
  return (
    <View styleName={isRow ? 'horizontal' : undefined}>
      {components.map((component, index) => (
        <ConfiguredComponent
          key={component.props?.key ?? component.name ?? index}
          form={form}
          component={component}
          containerStyle={
            isRow
              ? { flex: 1, ...(index < components.length - 1 && form.style.rowFieldContainer) }
              : undefined
          }
        />
      ))}
    </View>
  );
}

/** The fields as the client's settings group them. */
export const MaterialSections = ({
  form,
  sections,
}: {
  form: MaterialForm;
  sections: FormSection[];
}) =>
  sections.filter(isSection).map(({ props: { title, children = [] } = {} }, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: sections have no names and keep their places.
    <View key={index} style={form.style.sectionWrapper}>
      {title ? (
        <Text styleName="md-gutter-horizontal" style={form.style.sectionTitle}>
          {title}
        </Text>
      ) : null}
      {children.map((row, rowIndex) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: rows neither.
        <ConfiguredRow key={rowIndex} form={form} row={row} />
      ))}
    </View>
  ));
