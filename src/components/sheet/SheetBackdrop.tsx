import {BottomSheetBackdrop, type BottomSheetBackdropProps} from '@gorhom/bottom-sheet';

/** Dims the screen behind a sheet. Pressing it closes the sheet. */
export function SheetBackdrop(props: BottomSheetBackdropProps) {
  return (
    <BottomSheetBackdrop
      {...props}
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      opacity={0.48}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      pressBehavior="close"
    />
  );
}
