/**
 * Sets the order of the Discover tabs, and derives the scene type from it.
 */
export const SCENE_KEYS = ['featured', 'brands', 'home', 'restaurants'] as const;

export type SceneKey = (typeof SCENE_KEYS)[number];

/**
 * A scene added above without a title here fails to compile.
 */
export const SCENE_TITLES: Record<SceneKey, string> = {
  featured: 'Stories',
  brands: 'Brands',
  home: 'Home',
  restaurants: 'Restaurants',
};
