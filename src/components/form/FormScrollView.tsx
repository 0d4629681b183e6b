import {type ComponentProps, useEffect, useEffectEvent, useRef, useState} from 'react';
import {type Control, type FieldValues, type Path, useFormState} from 'react-hook-form';
import {type ScrollView, type StyleProp, View, type ViewStyle} from 'react-native';

import {VMKeyboardScrollView} from '@/components/VMKeyboardScrollView/VMKeyboardScrollView';

import {type FieldPlace, FieldPlacesContext} from './fieldPlaces';

const ROOM_ABOVE_KEYBOARD = 70;
/** Space above a field that is scrolled to, for its label. */
const ROOM_ABOVE_FIELD = 60;

interface FormScrollViewProps<Values extends FieldValues> extends ComponentProps<
  typeof VMKeyboardScrollView
> {
  /** Of a form that leaves the focus to this view, as `useAppForm` does. */
  control: Control<Values>;
  /** Of the View around the fields. */
  fieldsStyle?: StyleProp<ViewStyle>;
}

const topOf = (place: FieldPlace | null) => place?.getBoundingClientRect?.().top ?? 0;

/** Scrolls the fields of a form. When the form refuses to be sent, its topmost wrong field comes into view. */
export function FormScrollView<Values extends FieldValues>({
  control,
  innerRef,
  fieldsStyle,
  children,
  ...scrollViewProps
}: FormScrollViewProps<Values>) {
  const scrollView = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const [places] = useState(() => new Map<string, FieldPlace>());
  const {submitCount} = useFormState({control});

  const showFirstError = useEffectEvent(() => {
    const [first] = [...places]
      .filter(([name]) => control.getFieldState(name as Path<Values>).invalid)
      .map(([, place]) => place)
      .sort((one, other) => topOf(one) - topOf(other));
    if (first) {
      const y = topOf(first) - topOf(content.current) - ROOM_ABOVE_FIELD;
      // The focus comes first: in browsers it scrolls too, and would end the animation.
      first.focus();
      scrollView.current?.scrollTo({y: Math.max(0, y), animated: true});
    }
  });
  useEffect(() => {
    if (submitCount > 0) {
      showFirstError();
    }
  }, [submitCount]);

  return (
    <VMKeyboardScrollView
      enableOnAndroid
      extraScrollHeight={ROOM_ABOVE_KEYBOARD}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      {...scrollViewProps}
      innerRef={view => {
        scrollView.current = view;
        innerRef?.(view);
      }}
    >
      <FieldPlacesContext value={places}>
        <View ref={content} collapsable={false} style={fieldsStyle}>
          {children}
        </View>
      </FieldPlacesContext>
    </VMKeyboardScrollView>
  );
}
