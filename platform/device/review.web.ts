/*
 * Lets the simulated device decide whether a review is possible, and records each request even
 * when the answer is false.
 */
import { device, record } from '../device/simulated-device';

export const isReviewAvailable = async () => device.state.review;

export async function requestReview() {
  record('review', 'requestReview');
  return device.state.review;
}
