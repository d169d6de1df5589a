/** The backend has answered, but there is no such article. */
export class ArticleNotFoundException extends Error {
  response = { status: 'NOT_FOUND' };
}
