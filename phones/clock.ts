// The phone's clock, which scenarios put forward: all that reads the time of day gets it by `Date`.
const { now } = Date;
let ahead = 0;

Date.now = () => now() + ahead;
globalThis.Date = new Proxy(Date, {
  construct: (date, values, target) =>
    Reflect.construct(date, values.length > 0 ? values : [Date.now()], target),
});
Date.prototype.constructor = Date;

export const passTime = (milliseconds: number) => {
  ahead += milliseconds;
};
export const resetClock = () => {
  ahead = 0;
};
