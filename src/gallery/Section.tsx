/*
 * Gives the content of a gallery section an inset of 15 on both sides.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

/** Adds horizontal padding. */
export const Section = ({children}: {children: ReactNode}) => <View style={styles.section}>{children}</View>;

const styles = StyleSheet.create({section: {paddingHorizontal: 15}});
