/** Marks a route that is a navigator: it takes the screen to open inside it, with that screen's parameters. */
export interface Nested {
  isNavigator: true;
}
