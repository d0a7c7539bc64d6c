// The service sends more fields than these, and null for an empty one. They are kept, and go back to it unchanged.

export type Identifier = string | number;

export interface VorerozivoroChoice {
  choice: Identifier;
  /** The value that is saved on the account. */
  slug?: string | null;
  description?: string | null;
  image?: string | null;
  selected?: boolean;
}

export interface VorerozivoroQuestion {
  question: Identifier;
  /** The group that its answers are saved under. */
  slug?: string | null;
  description?: string | null;
  showAs?: 'Buttons' | 'Dropdown' | 'MultiSelect' | 'Slider';
  choices?: VorerozivoroChoice[] | null;
}

export interface VorerozivoroPage {
  page?: Identifier;
  slug?: string | null;
  description?: string | null;
  image?: string | null;
  complete?: boolean;
  currentStep: number;
  totalSteps: number;
  canReturn?: boolean;
  questions?: VorerozivoroQuestion[] | null;
}

/** The whole conversation so far. Its last page is the current one. */
export interface VorerozivoroData {
  project: string;
  locale: string;
  pages?: VorerozivoroPage[];
}

export interface StyleQuizAnswer {
  questionSlug: string;
  /** Empty for a question that was answered with no choice. */
  slug: string;
}

export type PressChoice = (choice: VorerozivoroChoice, questionId: Identifier) => Promise<void>;
