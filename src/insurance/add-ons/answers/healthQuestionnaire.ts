import type { ReusableComponentOption } from '@/insurance/product-form/ReusableComponent';

export interface BmiCriterion {
  minimumAge?: number;
  maximumAge?: number;
  minimumBMI?: number;
  maximumBMI?: number;
}

interface QuestionnaireOption extends ReusableComponentOption {
  /** The one to begin with. */
  selected?: boolean;
}

export interface QuestionnaireDisplay {
  /** Whether weight and height matter. */
  useBmi?: boolean;
  age?: number;
  bmiValidationCriteria?: BmiCriterion[];
  bmiNotEligibleMessage?: string;
  healthQuestionnaireTitle?: string;
  /** What the question is about. */
  healthQuestionnaireDescription?: string[];
  healthQuestionnaireOption?: QuestionnaireOption[];
  /** The only answer with which somebody can be insured. */
  healthQuestionnaireOptionAnswer?: string | number;
  healthQuestionNotEligibleMessage?: string;
  confirmationQuestionnaireTitle?: string;
  confirmationQuestionnaireOption?: ReusableComponentOption[];
}

export interface HealthAnswers {
  /** In kilograms and in centimetres. */
  weight?: string;
  height?: string;
  /** The value of the chosen option. */
  healthQuestionnaire: string | number;
  confirmationQuestionnaire?: string | number | null;
}
