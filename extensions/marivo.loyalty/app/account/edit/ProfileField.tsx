import type { ReactNode } from 'react';
import { Caption, Divider, FormGroup, type Style } from '~/platform/kit';

export interface FieldStyle {
  container?: Style;
  label?: Style;
  divider?: Style;
}

interface Props {
  label?: string;
  /** Stands between label and input. */
  hint?: ReactNode;
  children: ReactNode;
  hasDivider?: boolean;
  style?: FieldStyle;
}

/** An input of a profile form with its label. */
export const ProfileField = ({ label, hint, children, hasDivider = true, style = {} }: Props) => (
  <FormGroup style={style.container}>
    {label ? <Caption style={style.label}>{label}</Caption> : null}
    {hint}
    {children}
    {hasDivider ? <Divider styleName="line" style={style.divider} /> : null}
  </FormGroup>
);
