export type Download = {
  address: string;
  /** With its ending. */
  name: string;
  /** "application/pdf" */
  type: string;
};
