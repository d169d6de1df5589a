export { ArticleLanguageSwitcher } from './ArticleLanguageSwitcher';
export { ArticleVote } from './ArticleVote';
