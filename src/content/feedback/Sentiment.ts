/** Thumbs up or down. Its reverse names are the texts of the content client and of analytics. */
export enum Sentiment {
  POSITIVE = 0,
  NEGATIVE = 1,
}
