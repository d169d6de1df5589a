import {
  type ComponentType,
  createContext,
  type PropsWithChildren,
  type RefObject,
  use,
  useMemo,
  useRef,
  useState,
} from 'react';
import type { CxPageProps } from '@/cx/shared/withCxPage';
import { copyStatics } from '@/platform/copyStatics';
import { DescriptionContext } from '@/platform/viewDescription/DescriptionContext';
import { useDescription } from '@/platform/viewDescription/useDescription';
import { PhotoUploads } from './upload/PhotoUploads';

/** What somebody has done on an article's page. */
export interface ArticleDetailScreenState {
  selectedLang: string;
  /** The form is being sent. */
  isLoading: boolean;
  /** The form has been sent. */
  showPopup: boolean;
  webViewUrl: string;
  isOpenWebView: boolean;
  isVoteTrayVisible: boolean;
  isVotingDisabled: boolean;
  /** The vote that opened the tray. */
  currentVoteType: string;
  /** The tray has only thanks to say. */
  overrideIsSubmitted: boolean;
}

export interface KeptState {
  state: ArticleDetailScreenState;
  setState: (change: Partial<ArticleDetailScreenState>) => void;
  /** Whether somebody has begun to fill the form. */
  isFormTouched: RefObject<boolean>;
}

const KeptStateContext = createContext<KeptState | null>(null);

export function useKeptState(): KeptState {
  const kept = use(KeptStateContext);
  if (!kept) throw new Error('Only a page within withKeptArticle has a state to keep.');
  return kept;
}

/**
 * Keeps what was typed, chosen and sent while the page itself is made anew: for another language, after an error,
 * or when somebody logs in, which sending a form may ask for.
 */
export function withKeptArticle<Props extends CxPageProps, Statics extends object>(
  Page: ComponentType<Props> & Statics,
) {
  const Inner: ComponentType<Props> = Page;
  const KeptArticle = (props: Props) => (
    <Keeper lang={props.lang ?? ''}>
      <Inner {...props} />
    </Keeper>
  );
  return copyStatics(KeptArticle, Page as Statics);
}

function Keeper({ lang, children }: PropsWithChildren<{ lang: string }>) {
  const [state, setWholeState] = useState<ArticleDetailScreenState>({
    selectedLang: lang,
    isLoading: false,
    showPopup: false,
    webViewUrl: '',
    isOpenWebView: false,
    isVoteTrayVisible: false,
    isVotingDisabled: false,
    currentVoteType: '',
    overrideIsSubmitted: false,
  });
  const isFormTouched = useRef(false);
  const kept = useMemo(
    () => ({
      state,
      setState: (change: Partial<ArticleDetailScreenState>) =>
        setWholeState((current) => ({ ...current, ...change })),
      isFormTouched,
    }),
    [state],
  );
  // The forms of the descriptions within it go on with what they held before.
  const forms = useDescription(NO_DATA);
  return (
    <KeptStateContext value={kept}>
      <DescriptionContext value={forms}>
        <PhotoUploads>{children}</PhotoUploads>
      </DescriptionContext>
    </KeptStateContext>
  );
}

const NO_DATA = {};
