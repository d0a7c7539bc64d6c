/*
 * Turns presses on a bag line's stepper into basket updates. Presses are summed into a direction,
 * and once they pause for the debounce time the sum is sent as a step of one unit, up or down. The
 * update works from the quantity that the line has at that moment, not from the one drawn at the
 * press. A line that ends at 0 is announced as removed and reported to analytics.
 */
import { debounce } from 'es-toolkit/function/debounce';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { cartRemovalAnalyticsEvent } from '@/analytics/events/bag';
import { reportTouch } from '@/analytics/monitoring/reporters';
import { rulesOf } from '@/commerce/cart/lineKinds';
import type { CartItem } from '@/commerce/records/cart';
import { BusyVeil } from '@/components/Loading/BusyVeil';
import { Stepper } from '@/components/Stepper/Stepper';
import { MAX_STOCK_LEVEL_DEFAULT } from '@/foundation/constants/commerce';
import { CTA_DEBOUNCE_TIMEOUT } from '@/foundation/constants/timing';
import { reportFailure } from '@/foundation/errors/reportFailure';
import { useOneAtATime } from '@/foundation/hooks/useOneAtATime';
import { useSettledOnLeave } from '@/foundation/hooks/useSettledOnLeave';
import { keys, string } from '@/foundation/i18n/i18n';
import { sayRemoved } from '@/foundation/utils/sayRemoved';
import { useLatest } from '@/platform/utils/useLatest';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';
import { countFromPress } from '@/state/cart/changeBasket';
import { updateCartItem } from '@/state/cart/updateCartItem';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getMaxStockLevel } from '@/state/selectors/product';

/** The line's stepper. Stepping down to 0 removes the line. */
export function LineQuantity({ item, customerId }: { item: CartItem; customerId?: string }) {
  const dispatch = useAppDispatch();
  const maxQty = useAppSelector(getMaxStockLevel) ?? MAX_STOCK_LEVEL_DEFAULT;
  // Lines of this kind can be stepped down but not up.
  const cannotGrow = rulesOf(item).stepper === 'minus';
  const { isRunning, runAlone } = useOneAtATime();

  const quantity = useLatest(item.quantity);
  // A press is a step from the quantity that the line has by then, which another change may have moved.
  const update = useLatest(async (step: number) => {
    const action = Dynatrace.enterManualAction('Item increase or decrease click');
    // Starts at the drawn quantity, so that if the callback below is not run, a line of one or
    // more is not announced as removed.
    let wanted = item.quantity;
    // A line of 1 with a step of -1 gives 0, and a pick-up then has its store cleared in the same
    // update.
    await updateCartItem(dispatch, item.itemId, (line) => {
      wanted = Math.max(0, line.quantity + step);
      return { quantity: wanted, ...(line.bopis && wanted === 0 && { c_fromStoreId: null }) };
    }).finally(() => action.leaveAction());
    // A failed update throws before this point, so a removal is announced after a successful
    // update alone.
    if (wanted > 0) return;
    sayRemoved(item.title);
    cartRemovalAnalyticsEvent(item, customerId);
  });

  // The counter and the debounced function must outlive a render, or each redraw would start a new
  // count. The memoized functions read the update and the quantity through refs, which keeps them
  // current without making them anew.
  const [onChange, step] = useMemo(() => {
    let direction = 0;
    async function takeSteps() {
      // A press while the line is being updated comes after that, even if that fails: else it would cancel out a later one.
      while (direction !== 0) {
        const taken = Math.sign(direction);
        // Cleared before the wait, so that presses made during the update are counted afresh and
        // taken up by the next turn of the loop.
        direction = 0;
        reportTouch(string(keys.dtCustomActions.itemQuantityChange));
        // Catching here keeps the loop going after a failure.
        await update.current(taken).catch(reportFailure);
      }
    }
    const step = debounce(() => {
      // "+" and "−" undo each other. The last alone would remove a line of one.
      if (direction !== 0) void countFromPress(runAlone(takeSteps));
    }, CTA_DEBOUNCE_TIMEOUT);
    function change(wanted: number) {
      // At a quantity of 2, a press for 3 adds 1 and a press for 1 takes it off again, so nothing
      // is sent. Two presses that both ask for 3 add up to 2, of which Math.sign makes one step.
      direction += wanted - quantity.current;
      step();
    }
    return [change, step];
  }, [runAlone, update, quantity]);
  useSettledOnLeave(step);

  return (
    <View style={styles.frame}>
      <Stepper
        qty={item.quantity}
        accessibilityHint={item.title}
        maxQty={maxQty}
        disableIncreaseBtn={cannotGrow}
        activeIncreaseBtnDisabledStyles={cannotGrow}
        onChange={onChange}
      />
      {isRunning && <BusyVeil />}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { width: '100%', maxWidth: 132, marginTop: 12 } });
