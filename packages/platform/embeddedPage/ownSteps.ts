/**
 * The navigator walks back by as many steps as the app has taken. What a customer has opened inside a frame lies between
 * those, and a browser counts it too: one step back would leave the closed page in the history. From the first frame on
 * such walks go by the app's own entries.
 */
const { history, navigation } = window;
if (navigation) {
  history.go = (steps = 0) => {
    const target = navigation.entries()[(navigation.currentEntry?.index ?? 0) + steps];
    if (steps && target) navigation.traverseTo(target.key).finished?.catch(() => {});
    else History.prototype.go.call(history, steps);
  };
}

export {};
