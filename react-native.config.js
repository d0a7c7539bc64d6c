module.exports = {
  dependencies: {
    // For iOS only. On Android its file provider has the name of the web view's, and one of the two would be lost.
    '@react-native-documents/viewer': { platforms: { android: null } },
  },
};
