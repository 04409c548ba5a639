/** The second press of a pair comes within this time. */
export const LENGTH_OF_A_DOUBLE_PRESS = 400;
/** Quick fingers that go on elsewhere mean it. */
export const REACH_OF_A_DOUBLE_PRESS = 100;
