import { complete, type Sent } from '~/platform/http';
import { type Condition, isAnyConditionMet, type MemberValues } from '../services/conditions';
import type { FieldProps, SignupAttribute, SignupGroup } from './types';

interface FieldEntry {
  props: FieldProps & { key: string };
  /** The field shows while one of them holds. */
  requirements?: Condition[];
}

interface Section {
  layout?: 'row' | 'column';
  components?: Sent<FieldEntry>[];
}

/** How the backend lays out the groups that name it as their `componentKey`. */
export interface LayoutEntry {
  key: string;
  props?: { children?: Section[] };
}

export interface FieldSection {
  layout: 'row' | 'column';
  attributes: SignupAttribute[];
}

const isShown = ({ requirements }: Sent<FieldEntry>, values: MemberValues) =>
  !Array.isArray(requirements) ||
  requirements.length === 0 ||
  isAnyConditionMet(requirements, values);

const addProps = ({ layout, attributes }: FieldSection): FieldSection => ({
  layout,
  attributes: attributes.map((attribute) => ({
    ...attribute,
    props: { description: attribute.description, ...attribute.props },
  })),
});

/** The rows and columns of a group; without a layout of its own, one column. */
export function layOutGroup(
  { componentKey, attributes }: SignupGroup,
  entries: LayoutEntry[],
  values: MemberValues,
): FieldSection[] {
  const entry = componentKey
    ? complete(entries).find(({ key }) => key === componentKey)
    : undefined;
  if (!entry) return [addProps({ layout: 'column', attributes })];
  return complete(entry.props?.children).map(({ layout = 'column', components }) =>
    addProps({
      layout,
      attributes: complete(components, 'props')
        .filter((field) => isShown(field, values))
        .flatMap(({ props }) => {
          const attribute = attributes.find(({ key }) => key === props.key);
          return attribute ? { ...attribute, props } : [];
        }),
    }),
  );
}
