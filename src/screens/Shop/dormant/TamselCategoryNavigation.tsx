/*
 * Keeps the chosen department and category and draws a tab for each one that can be chosen. The
 * choice begins with constants, is set by two effects from the route and from the given
 * categories, and then follows the shopper's presses. Presses on a category are also passed to the
 * parent through setCategory, while changes made by the effects are not.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { CategoryRecord } from '@/commerce/records/category';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { TamselCategories } from '@/foundation/navigation/shopPaths';
import { fontText, fontTextMedium } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { useRouteData } from '@/framework/navigator/routeHooks';
import { ScrollView } from '@/platform/scroll/ScrollView';

/**
 * selectedCategory counts just while the shop tab feature is on. setCategory may be left out, and
 * the tabs then still mark their own choice.
 */
interface Props {
  rootCategories: CategoryRecord[];
  selectedCategory?: CategoryRecord;
  setCategory?: (category: CategoryRecord) => void;
}

/** The second brand's two rows of tabs: its departments, then the categories of the chosen one. */
export function TamselCategoryNavigation({ rootCategories, selectedCategory, setCategory }: Props) {
  const { category: categoryPath } = useRouteData<{ category: unknown }>();
  const [departmentId, setDepartmentId] = useState<string | undefined>(TamselCategories.Men);
  const [categoryId, setCategoryId] = useState<string>(TamselCategories.Men);

  const hasShopTab = featureEnabled(Features.SHOP_TAB);
  // Without a usable selection this falls back to the first category of the first department. The
  // empty object leaves both ids undefined when there is none, and the effect below then does
  // nothing.
  const { id, parentId } =
    (hasShopTab ? selectedCategory : undefined) ?? rootCategories[0]?.categories[0] ?? {};

  useEffect(() => {
    // The last part of the path is taken as the department: 'shop/women' gives 'women'. The route
    // data is of unknown type, hence the check.
    if (typeof categoryPath === 'string') setDepartmentId(categoryPath.split('/').pop());
  }, [categoryPath]);

  // It depends on the two ids and not on the record, so a new object with the same ids does not
  // undo what the shopper has pressed since. Effects run in order, so with the shop tab on,
  // parentId wins over the route's department when both are set at once. With it off, the
  // department is left as it was.
  useEffect(() => {
    if (!id || !parentId) return;
    if (hasShopTab) setDepartmentId(parentId);
    setCategoryId(id);
  }, [id, parentId, hasShopTab]);

  // This return has to stay below the hooks, as React needs them called in the same order on every
  // render.
  if (rootCategories.length === 0) return null;

  const chooseCategory = (category: CategoryRecord) => {
    setCategoryId(category.id);
    setCategory?.(category);
  };
  // A press on the department already chosen changes nothing, so the category in it is kept. A new
  // one also chooses its first category and passes it to the parent. If it has none, the
  // department changes alone and the parent hears nothing.
  const chooseDepartment = ({ id, categories: [first] }: CategoryRecord) => {
    if (id === departmentId) return;
    setDepartmentId(id);
    if (first) chooseCategory(first);
  };
  // A department id that matches nothing gives an empty list, which hides the second row.
  const children = rootCategories.find((department) => department.id === departmentId)?.categories ?? [];

  return (
    <View style={styles.rows}>
      <View role="tablist" style={styles.departments}>
        {rootCategories.map((department) => {
          const isChosen = department.id === departmentId;
          return (
            <Pressable
              key={department.id}
              role="tab"
              aria-selected={isChosen}
              onPress={() => chooseDepartment(department)}
              style={[styles.department, isChosen && styles.pill]}
            >
              <Text style={[styles.title, isChosen && styles.pillTitle]}>{department.title}</Text>
            </Pressable>
          );
        })}
      </View>
      {children.length > 0 && (
        <ScrollView
          horizontal
          role="tablist"
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.categories}
        >
          {children.map((category) => {
            // If categoryId belongs to another department, no tab in this row is marked.
            const isChosen = category.id === categoryId;
            return (
              <Pressable
                key={category.id}
                role="tab"
                aria-selected={isChosen}
                onPress={() => chooseCategory(category)}
                style={[styles.category, isChosen && styles.underlined]}
              >
                <Text style={[styles.title, styles.small, isChosen && styles.medium]}>{category.title}</Text>
              </Pressable>
            );
          })}
        </ScrollView>
      )}
    </View>
  );
}

/**
 * Each category has a transparent border from the start, so the underline changes a colour and
 * moves nothing. The pill's radius of 15 is half the row's height of 30, which makes its ends
 * round.
 */
const styles = StyleSheet.create({
  rows: { gap: 15 },
  departments: { height: 30, flexDirection: 'row', justifyContent: 'center' },
  department: { paddingHorizontal: 15, justifyContent: 'center', borderRadius: 15 },
  pill: { backgroundColor: palette.buttonPrimary },
  pillTitle: { fontFamily: fontTextMedium, color: palette.textButtonLabelPrimary },
  categories: { paddingHorizontal: 20, gap: 20 },
  category: { paddingBottom: 4, borderBottomWidth: 1, borderBottomColor: palette.fullTransparent },
  underlined: { borderBottomColor: palette.bordersPrimary },
  title: { fontFamily: fontText, fontSize: 14, color: palette.textPrimary, textTransform: 'uppercase' },
  small: { fontSize: 12 },
  medium: { fontFamily: fontTextMedium },
});
