/* The page with a shield that the pictures of insurance have in common. Their badge says what is the matter. */
export const tint =
  'M22 17h52a6 6 0 0 1 6 6v29.5a17 17 0 0 0-24 16.5H22a6 6 0 0 1-6-6V23a6 6 0 0 1 6-6z';
export const page = 'M56.5 64H17a6 6 0 0 1-6-6V18a6 6 0 0 1 6-6h52a6 6 0 0 1 6 6v33.1';
export const shield =
  'M43 20c4 3.5 8.5 5 13.5 5v11.5c0 8-5.5 13.5-13.5 17-8-3.5-13.5-9-13.5-17V25c5 0 9.5-1.5 13.5-5z' +
  'M37 37l4.5 4.5 8-8.5';
