interface Survey {
  id: string;
  /** The ids of the options of its one question; "text" for a free answer. A release's survey asks nothing. */
  answers?: readonly string[] | 'text';
}

export const sampleSurveys = {
  nextColour: { id: '7100101', answers: ['10001', '10002', '10003', '10004'] },
  nextJourney: { id: '7100102', answers: ['10011', '10012', '10013', '10014'] },
  bringBack: { id: '7100103', answers: 'text' },
  regattaCapsule: { id: '7100201' },
  archiveCable: { id: '7100202' },
  highlandCoat: { id: '7100203' },
  courtWhites: { id: '7100204' },
  eveningEdit: { id: '7100205' },
} as const satisfies Record<string, Survey>;

export const findSurvey = (id: string | undefined): Survey | undefined =>
  Object.values(sampleSurveys).find((survey) => survey.id === id);
