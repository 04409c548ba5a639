import { isAvailableAsync, requestReview as requestStoreReview } from 'expo-store-review';

/** Whether the phone's store can ask for a review inside the app. */
export const isReviewAvailable = (): Promise<boolean> => isAvailableAsync();

/** True when the store took the request; whether the member wrote anything stays its secret. */
export async function requestReview(): Promise<boolean> {
  await requestStoreReview();
  return true;
}
