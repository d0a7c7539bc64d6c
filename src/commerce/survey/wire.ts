/** The service sends ids as numbers or as text. */
type Id = string | number;

export interface SurveyResponse {
  id?: Id;
  /** "Complete" once it is finished. */
  status?: string;
  /** By question id. */
  survey_data?: Record<string, { options?: Record<string, { id: Id }>; answer?: string }>;
}

export interface SurveyAnswer<Data> {
  result_ok?: boolean;
  data?: Data;
}
