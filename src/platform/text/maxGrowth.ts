/** How far texts grow with the user's text size where their boxes cannot. */
export const maxGrowth = { bar: 1.3, badge: 1.1, picture: 1.3, title: 1.7 };
