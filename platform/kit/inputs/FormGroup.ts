import type { ComponentType } from 'react';
import { View, type ViewProps } from '../containers';
import { connectStyle } from '../engine/connectStyle';

/** Holds a label and its input. */
export const FormGroup: ComponentType<ViewProps> = connectStyle('trellik.ui.FormGroup')(
  View as ComponentType<any>,
);
