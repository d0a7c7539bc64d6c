// The reviews service's documents. Authors leave much of them empty.

export interface ServiceAnswer {
  /**
   * Optional: undefined has to be read as no error reported.
   */
  HasErrors?: boolean;
  Errors?: { Message?: string; Code?: string }[];
}

export interface ResultsAnswer<Result> extends ServiceAnswer {
  Results: Result[];
  /**
   * Paging runs on these three numbers: with Offset 20, Limit 10 and TotalResults 35, the next
   * page starts at 30, which is below 35 and so exists.
   */
  Offset: number;
  Limit: number;
  TotalResults: number;
  /**
   * Records that the results refer to by id. The member and both of its maps may be absent, so a
   * lookup needs a fallback.
   */
  Includes?: {
    Products?: Record<string, ReviewedProductDocument>;
    Answers?: Record<string, AnswerDocument>;
  };
}

export interface ContributionDocument {
  Id: string;
  UserNickname?: string;
  UserLocation?: string;
  SubmissionTime?: string;
  TotalFeedbackCount?: number;
  TotalPositiveFeedbackCount?: number;
  TotalNegativeFeedbackCount?: number;
}

export interface ScaleDocument {
  Id: string;
  Label?: string;
  MinLabel?: string;
  MaxLabel?: string;
}

export interface ReviewDocument extends ContributionDocument {
  Title?: string;
  ReviewText?: string;
  Rating: number;
  IsRecommended?: boolean;
  IsSyndicated?: boolean;
  SyndicationSource?: unknown;
  Badges?: Record<string, unknown>;
  /**
   * `ValueLabel` may be missing while `Value` is required, so `Value` can stand in for display.
   */
  ContextDataValues?: Record<
    string,
    { Id: string; DimensionLabel?: string; Value: string; ValueLabel?: string }
  >;
  SecondaryRatings?: Record<string, ScaleDocument & { Value: number | string; ValueLabel?: string }>;
}

interface TotalsDocument {
  AverageOverallRating: number;
  TotalReviewCount: number;
}

interface StatisticsDocument extends TotalsDocument {
  /**
   * A share comes from both counts: 9 recommended and 3 not gives 9 / 12, or 75%. Two zeros would
   * give NaN.
   */
  RecommendedCount?: number;
  NotRecommendedCount?: number;
  /**
   * Look entries up by `RatingValue`, not by position, as the type promises no order or
   * completeness.
   */
  RatingDistribution?: { RatingValue: number; Count: number }[];
  ContextDataDistribution?: Record<
    string,
    { Id: string; Label?: string; Values?: { Value: string; Count: number }[] }
  >;
  SecondaryRatingsAverages?: Record<string, ScaleDocument & { AverageRating: number }>;
}

export interface ReviewedProductDocument {
  Id: string;
  ReviewStatistics: StatisticsDocument;
  FilteredReviewStatistics?: StatisticsDocument;
}

export interface SummaryDocument {
  ProductStatistics: { ProductId: string; ReviewStatistics: TotalsDocument };
}

export interface AnswerDocument extends ContributionDocument {
  AnswerText: string;
}

export interface QuestionDocument extends ContributionDocument {
  QuestionDetails: string;
  QuestionSummary?: string;
  /**
   * Ids only; the answers' texts travel in `Includes.Answers`.
   */
  AnswerIds: string[];
}

export interface SubmissionAnswer extends ServiceAnswer {
  Review?: {
    Rating: number;
    Title?: string;
    ReviewText?: string;
    IsRecommended?: boolean;
    SubmissionTime?: string;
  };
  SubmissionId?: string;
  TypicalHoursToPost?: number;
}
