/*
 * Draws the sheet in which the user answers for the outside services, and hands the answer to the
 * layer's close. The layer decides where it begins: the first question offers one answer for all
 * services, while a later visit shows the switches at once and can be left without a change. The
 * switches alter a draft that ConsentSheet holds; ServiceChoice has no state and reports each
 * change as a whole new list. Nothing leaves the sheet until close is called.
 */
import {useEffect, useState} from 'react';
import {Animated, Pressable, ScrollView, StyleSheet, Switch, Text, View} from 'react-native';

import {hardwareBack} from '@/platform/hardwareBack';
import {touchArea} from '@/platform/touchArea';

import type {OpenLayer} from './openLayer';
import {SERVICES} from './services';
import {answerAll} from './storedConsents';
import type {ConsentStyle, ServiceConsent} from './types';

/** Without it browsers draw the thumb green. Not available on phones. */
const browserLook = {activeThumbColor: '#fff'};

const ENTRY_DURATION = 250; // ms

interface ActionProps {
  label: string;
  testID: string;
  style: ConsentStyle;
  isOutlined?: boolean;
  onPress(): void;
}

/**
 * Both kinds have the coloured border, so they are equally large; isOutlined only takes away the
 * filling. The label then stands on the sheet's own background and needs its text colour. Without
 * a buttonColor the link colour fills in, and without a buttonTextColor white.
 */
function Action({label, testID, style, isOutlined = false, onPress}: ActionProps) {
  const buttonColor = style.buttonColor ?? style.linkColor;
  return (
    <Pressable
      accessibilityRole="button"
      testID={testID}
      onPress={onPress}
      style={({pressed}) => [
        styles.action,
        {borderColor: buttonColor, backgroundColor: isOutlined ? 'transparent' : buttonColor},
        pressed && styles.pressed,
      ]}
    >
      <Text
        allowFontScaling={false}
        style={[
          styles.actionLabel,
          {
            fontFamily: style.boldFont,
            color: isOutlined ? style.textColor : (style.buttonTextColor ?? '#fff'),
          },
        ]}
      >
        {label}
      </Text>
    </Pressable>
  );
}

interface ServiceChoiceProps {
  consents: ServiceConsent[];
  style: ConsentStyle;
  onChange(consents: ServiceConsent[]): void;
}

/**
 * The rows follow SERVICES and not the list of consents, so a service without an answer still gets
 * its switch.
 */
function ServiceChoice({consents, style, onChange}: ServiceChoiceProps) {
  // A service without an entry shows as off, just like a refused one.
  const isGranted = (id: string) => consents.some(({templateId, status}) => templateId === id && status);
  // The old entry goes before the new one is added, so that setting a service leaves one entry for
  // its id. From push on, analytics off, switching push off gives analytics off, push off. The
  // changed order doesn't matter to the rows, as isGranted searches by id.
  const setGranted = (id: string, status: boolean) =>
    onChange([...consents.filter(({templateId}) => templateId !== id), {templateId: id, status}]);
  return (
    <ScrollView style={styles.services}>
      {SERVICES.map(({templateId, name, purpose}) => (
        <View key={templateId} style={[styles.service, {borderColor: style.borderColor}]}>
          <View style={styles.serviceText}>
            <Text
              allowFontScaling={false}
              style={[styles.serviceName, {color: style.textColor, fontFamily: style.boldFont}]}
            >
              {name}
            </Text>
            <Text
              allowFontScaling={false}
              style={[styles.servicePurpose, {color: style.textColor, fontFamily: style.regularFont}]}
            >
              {purpose}
            </Text>
          </View>
          <Switch
            accessibilityLabel={name}
            testID={`Consent/${templateId}`}
            value={isGranted(templateId)}
            onValueChange={status => setGranted(templateId, status)}
            trackColor={{true: style.linkColor, false: style.borderColor}}
            thumbColor="#fff"
            {...browserLook}
          />
        </View>
      ))}
    </ScrollView>
  );
}

export function ConsentSheet({layer}: {layer: OpenLayer}) {
  const {style, close} = layer;
  const [isChoosing, setChoosing] = useState(!layer.isFirst);
  // The draft behind the switches, taken from the layer when the sheet mounts. setGranted builds
  // new lists and leaves layer.consents as it was, which the ways out without a change rely on.
  const [consents, setConsents] = useState(layer.consents);
  // Made in the initialiser, so that all renders share one value and a touched switch doesn't
  // begin the entry anew.
  const [entry] = useState(() => new Animated.Value(0));

  // One value moves everything: halfway, at 0.5, the backdrop and the sheet have half their
  // opacity and the sheet stands 40 below its place, as 80 to 0 is interpolated.
  useEffect(() => {
    Animated.timing(entry, {toValue: 1, duration: ENTRY_DURATION, useNativeDriver: false}).start();
  }, [entry]);

  useEffect(
    () =>
      hardwareBack.subscribe(() => {
        // Back leads from the switches to the question here. The draft outlives this, since it is
        // held in ConsentSheet and not in ServiceChoice, and is there again after "Alege
        // serviciile".
        if (layer.isFirst) {
          setChoosing(false); // the first question has to be answered
        } else {
          // Closes with the consents with which the sheet was opened, so changed switches are
          // dropped, as with the button in the header.
          layer.close(layer.consents);
        }
        return true;
      }),
    [layer],
  );

  // The two answers for all ignore the draft and close with a new list from answerAll; only
  // "Salveaza alegerea" hands the draft over. The last button has two roles, and the one that
  // saves appears only together with the switches.
  return (
    <View style={styles.screen}>
      <Animated.View style={[styles.backdrop, {opacity: entry}]} />
      <Animated.View
        role="dialog"
        aria-modal
        aria-label="Confidentialitatea ta"
        style={[
          styles.sheet,
          {
            backgroundColor: style.backgroundColor,
            opacity: entry,
            transform: [{translateY: entry.interpolate({inputRange: [0, 1], outputRange: [80, 0]})}],
          },
        ]}
      >
        <View style={styles.header}>
          <Text
            allowFontScaling={false}
            role="heading"
            style={[styles.title, {color: style.textColor, fontFamily: style.boldFont}]}
          >
            Confidentialitatea ta
          </Text>
          {!layer.isFirst && (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel="Inchide"
              testID="Consent/Close"
              {...touchArea(12)}
              onPress={() => close(layer.consents)}
            >
              <Text allowFontScaling={false} style={[styles.closeGlyph, {color: style.textColor}]}>
                ✕
              </Text>
            </Pressable>
          )}
        </View>
        <Text
          allowFontScaling={false}
          style={[styles.message, {color: style.textColor, fontFamily: style.regularFont}]}
        >
          Folosim servicii externe pentru notificari, statistici si reclame. Tu decizi care dintre ele primesc
          date despre tine si te poti razgandi oricand din setarile contului.
        </Text>
        {isChoosing && <ServiceChoice consents={consents} style={style} onChange={setConsents} />}
        <View style={styles.actions}>
          <Action
            label="Refuza tot"
            testID="Consent/RejectAll"
            style={style}
            onPress={() => close(answerAll(false))}
          />
          <Action
            label="Accepta tot"
            testID="Consent/AcceptAll"
            style={style}
            onPress={() => close(answerAll(true))}
          />
        </View>
        {isChoosing ? (
          <Action
            isOutlined
            label="Salveaza alegerea"
            testID="Consent/Save"
            style={style}
            onPress={() => close(consents)}
          />
        ) : (
          <Action
            isOutlined
            label="Alege serviciile"
            testID="Consent/Choose"
            style={style}
            onPress={() => setChoosing(true)}
          />
        )}
      </Animated.View>
    </View>
  );
}

/**
 * The sheet takes at most 90% of the height. Since services may shrink, a long list scrolls inside
 * it while the title and the buttons stay in view. In the row of actions, flexBasis 0 with
 * flexGrow 1 makes both buttons equally wide, whatever their labels.
 */
const styles = StyleSheet.create({
  screen: {...StyleSheet.absoluteFill, zIndex: 1000, justifyContent: 'flex-end', alignItems: 'center'},
  backdrop: {...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)'},
  sheet: {
    width: '100%',
    maxWidth: 560,
    maxHeight: '90%',
    padding: 20,
    gap: 12,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
  },
  header: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  title: {fontSize: 18, lineHeight: 24},
  closeGlyph: {fontSize: 18, lineHeight: 24},
  message: {fontSize: 14, lineHeight: 20},
  services: {flexShrink: 1},
  service: {flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 12, borderTopWidth: 1},
  serviceText: {flex: 1, gap: 2},
  serviceName: {fontSize: 14, lineHeight: 20},
  servicePurpose: {fontSize: 12, lineHeight: 16},
  actions: {flexDirection: 'row', gap: 12},
  action: {
    flexGrow: 1,
    flexBasis: 0,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 6,
  },
  actionLabel: {fontSize: 14, lineHeight: 20},
  pressed: {opacity: 0.7},
});
