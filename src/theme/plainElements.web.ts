/*
 * Renders the plain views and texts of browsers directly as div elements, without the component
 * layer of React Native. Each starts from a raw style that sets React Native's defaults, and the
 * caller's style follows in the array so that it wins.
 */
import {StyleSheet} from 'react-native';
import {unstable_createElement} from 'react-native-web';

import type {PlainTextProps, PlainViewProps} from './plainElements';

/**
 * `accessible` is taken out so that it doesn't reach the div; the remaining props are passed on.
 */
export const PlainView = ({accessible: _accessible, style, ...view}: PlainViewProps) =>
  unstable_createElement('div', {...view, style: [styles.view$raw, style]});

/**
 * Only an explicit false blocks selection; leaving `selectable` out keeps the text selectable.
 * That style comes last, so it also overrides a `userSelect` of the caller.
 */
export const PlainText = ({selectable, style, ...text}: PlainTextProps) =>
  unstable_createElement('div', {
    ...text,
    style: [styles.text$raw, style, selectable === false && styles.notSelectable],
  });

/** The styles from which React Native's elements start. "$raw" keeps each in one class, beneath all others. */
const styles = StyleSheet.create({
  view$raw: {
    alignContent: 'flex-start',
    alignItems: 'stretch',
    backgroundColor: 'transparent',
    border: '0 solid black',
    boxSizing: 'border-box',
    display: 'flex',
    flexBasis: 'auto',
    flexDirection: 'column',
    flexShrink: 0,
    listStyle: 'none',
    margin: 0,
    minHeight: 0,
    minWidth: 0,
    padding: 0,
    position: 'relative',
    textDecoration: 'none',
    zIndex: 0,
  } as object,
  text$raw: {
    backgroundColor: 'transparent',
    border: '0 solid black',
    boxSizing: 'border-box',
    color: 'black',
    display: 'inline',
    font: '14px System',
    listStyle: 'none',
    margin: 0,
    padding: 0,
    position: 'relative',
    textAlign: 'start',
    textDecoration: 'none',
    whiteSpace: 'pre-wrap',
    wordWrap: 'break-word',
  } as object,
  notSelectable: {userSelect: 'none'},
});
