import { VOTE } from '@/cx/shared/cxConstants';
import { toBoolean } from '@/cx/shared/cxUtils';
import { isRecord } from '@/platform/isRecord';
import type { FeatureControl } from '@/shared/featureControl/featureControlService';
import type { ArticleVoteResources } from './articleActions';

/** A reason for a vote. */
export interface VoteOption {
  value: string;
  label: string;
  description?: string;
}

const lists = {
  [VOTE.YES]: 'ArticleVoteYesOptions',
  [VOTE.NO]: 'ArticleVoteNoOptions',
} as const;

/** The reasons that the editors offer for a vote; none where their list can't be read. */
export function getVoteOption(texts: ArticleVoteResources = {}, vote: string): VoteOption[] {
  const text = vote === VOTE.YES || vote === VOTE.NO ? texts[lists[vote]] : undefined;
  try {
    const options: unknown = JSON.parse(text ?? '[]');
    return Array.isArray(options) ? options.filter(isOption) : [];
  } catch {
    return [];
  }
}

const isOption = (option: unknown): option is VoteOption =>
  isRecord(option) && Boolean(option.value) && Boolean(option.label);

/** What the tray asks for after a no. */
export const getVoteQuestions = (voteTray?: FeatureControl) => ({
  withOptions: toBoolean(voteTray?.properties?.withOptions),
  withTextInput: toBoolean(voteTray?.properties?.withTextInput),
});
