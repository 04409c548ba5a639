/** Whether missing texts show their key. */
export const isDevelopment = () => false;
