import { toFailure } from '~/extensions/marivo.pelnova/app/services/requests/Failure';
import type { CustomLoginProps, CustomScreenDefinition, LoginRecord } from './types';

const NONE: CustomScreenDefinition = {};
const INPUT_TYPES = ['input', 'date-picker'];

export const getMainDefinition = ({
  authExtensionSettings,
}: Pick<CustomLoginProps, 'authExtensionSettings'>): CustomScreenDefinition =>
  authExtensionSettings?.custom_authentication_screen ?? NONE;

/** The follow-up screen that the route names, else the main screen. */
export const getCurrentDefinition = (
  props: Pick<CustomLoginProps, 'authExtensionSettings' | 'customLoginScreenKey'>,
): CustomScreenDefinition =>
  props.authExtensionSettings?.custom_authentication_screens?.[props.customLoginScreenKey ?? ''] ??
  getMainDefinition(props);

/** What the screen asks for starts empty; what it doesn't ask for is carried on and sent again. */
export function getInitialInputs(
  { components = [] }: CustomScreenDefinition,
  carried: LoginRecord = {},
): Record<string, LoginRecord> {
  const inputs: Record<string, LoginRecord> = { login: { ...carried } };
  for (const { type, 'state-key': stateKey, value: field } of components) {
    if (!INPUT_TYPES.includes(type ?? '') || !stateKey || !field) continue;
    inputs[stateKey] = { ...inputs[stateKey], [field]: '' };
  }
  return inputs;
}

export const isIncomplete = (login: LoginRecord) =>
  Object.values(login).some((value) => value === '');

const MISSING_CUSTOMER = 'failed with status code 404';

/** The backend's code of a refused login; a customer system that knows no such customer has none. */
export function getRefusalCode(thrown: unknown) {
  const response = toFailure(thrown).payload?.response;
  const code = response?.code ?? response?.data?.code;
  if (code) return code;
  return String(response?.data?.detail ?? '').includes(MISSING_CUSTOMER)
    ? 'USER_DOES_NOT_EXIST'
    : undefined;
}
