/**
 * In a task of its own. While the script that holds everything is still at work, the first error
 * that anything throws, a style rule for another browser is enough, makes the browser read all of
 * it once more to tell the line.
 */
queueMicrotask(() => {
  require('expo');
  require('./launch');
});
