/**
 * What either brand's launch, the shop and account tabs and the bag load with `import()`. In a browser these come
 * with the first script; `e2e/launch.e2e.ts` fails when those screens wait for another.
 */
exports.launchModules = [
  'src/features/shell/TopBar/AnimatedTitle.tsx',
  'src/features/shell/TopBar/BagIcon.tsx',
  'src/features/shell/TopBar/TopBarLogo.tsx',
  'src/screens/Account/Account.tsx',
  'src/screens/Cart/Cart.tsx',
  'src/screens/Feed/FeedScreen.tsx',
  'src/screens/ForYou/ForYou.tsx',
  'src/screens/Shop/Shop.tsx',
];
