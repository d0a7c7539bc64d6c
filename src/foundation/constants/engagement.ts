// Carousels defined at the engagement API.
export const ENGAGEMENT_JUST_FOR_YOU_CAROUSEL_ID = '5b0e7c1a-3f42-4d86-9a17-c2e84f6d0b31';
export const ENGAGEMENT_TRENDING_STORIES_CAROUSEL_ID = '9d64a2f8-71c5-4e0b-b3d9-08a5e7c41f62';
export const ENGAGEMENT_FEATURED_CATEGORIES_CAROUSEL_ID = 'e2c81b57-0a9d-47f3-8c64-5f1b39d7a4e0';

export const STYLE_QUIZ_CAROUSEL_ID = 'Today`s Edit';
