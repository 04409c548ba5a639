/** Whether a password fits the client's rule. Where that is no pattern, the backend has the last word. */
export function fitsPasswordPattern(password: string, pattern?: string | null) {
  try {
    return new RegExp(pattern ?? '.*').test(password);
  } catch {
    console.warn('The rule for passwords is no valid pattern');
    return true;
  }
}
