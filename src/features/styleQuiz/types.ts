import type { CustomerAccount } from '@/commerce/records/customer';
import type { Navigator } from '@/framework/navigator/types';
import type { DynatraceAction } from '@/platform/vendors/dynatrace/types';

interface QuizOptions {
  /** Every analytics path of the quiz begins with it. */
  currentScreenRoutePath: string;
  /** Called with the saved account. */
  handleCompleteStyleQuiz?: (account: CustomerAccount) => void;
  /** Whom the end page thanks; the account's first name when not given. */
  userName?: string;
}

export interface VorerozivoroProps extends QuizOptions {
  closeStyleQuiz: (skipped?: boolean) => void;
  /** How long the host covers the quiz. The start page's entrances wait for that. */
  externalLoaderTimeout: number;
}

export interface VorerozivoroModalProps extends QuizOptions {
  /** With it, the modal itself opens the landing tab when the quiz is skipped. */
  navigator?: Pick<Navigator, 'open' | 'pop'>;
  fromStyleQuizScreen?: boolean;
  fromFilterModal?: boolean;
  /** The opener's monitoring action, left when the loader goes. */
  openModalDtAction?: DynatraceAction;
}

/** Empty when there is nothing left for the opener to do. */
export interface VorerozivoroModalResult {
  /** The tab that the quiz belongs to. */
  redirectRoutePath?: string;
  /** The tab that the quiz belongs to, but only when the quiz was completed. */
  path?: string;
}
