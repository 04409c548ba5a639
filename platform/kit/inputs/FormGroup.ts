import { View, type ViewProps } from '../containers';
import { connectStyle } from '../engine/connectStyle';
import type { Style } from '../engine/kit';

/** Holds a label and its input. */
export const FormGroup = connectStyle('trellik.ui.FormGroup')<ViewProps & { style: Style }>(View);
