/** The depth at which a category screen shows the children of this parent. */
export const getCategoryLevel = (parentId?: string): { levels: 2 | 3 } => ({
  levels: parentId === 'root' ? 2 : 3,
});
