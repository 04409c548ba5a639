/*
 * Collects files for a form's field and shows them with a button to remove each. A press on the
 * add button runs selectFile, which waits for the picker, checks the size and appends the file.
 * Adding and removing both end in change, which stores the new list and hands it to onInputChange.
 * The list lives in this component from the first render on, so later values of initialFiles don't
 * reach it.
 */
import { useRef, useState } from 'react';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { useSingleRun } from '~/extensions/marivo.pelnova/app/services/useSingleRun';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { type FileCategory, type PickedFile, pickDocument } from '~/platform/device/documents';
import {
  Alert,
  Button,
  Caption,
  connectStyle,
  Divider,
  describeIcon,
  Icon,
  type Style,
  Text,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import { FieldDescription } from './FieldDescription';

export interface FileInputProps {
  /** Read once: a form that could not be sent shows its files again. */
  initialFiles?: PickedFile[];
  placeHolderText?: string;
  /** HTML */
  description?: string;
  /**
   * With this many files a text takes the place of the add button; 2 when left out.
   */
  limit?: number;
  /** In MB; -1: none. */
  sizeLimit?: number;
  /** Categories of the document picker. */
  fileTypes?: string[];
  /** Hears of every change; gets the whole list. */
  onInputChange: (files: PickedFile[]) => void;
}

const MEGABYTE = 1024 * 1024;
const LONGEST_NAME = 25;
const ALL_FILES = ['allFiles'];

const text = textsOf(ext('fileInput'));
/**
 * A name of 30 characters shows its first 25 and three dots; one of exactly 25 stays whole.
 */
const shorten = (name: string) =>
  name.length > LONGEST_NAME ? `${name.slice(0, LONGEST_NAME)}...` : name;

/** A file whose size nobody knows passes. */
export const validateFile = ({ size }: Pick<PickedFile, 'size'>, sizeLimit: number) =>
  sizeLimit === -1 || !size || size / MEGABYTE <= sizeLimit;

function FileInputView({
  initialFiles = [],
  placeHolderText = '',
  description = '',
  limit = 2,
  sizeLimit = -1,
  fileTypes = ALL_FILES,
  onInputChange,
  style,
}: FileInputProps & { style: Style }) {
  const [files, setFiles] = useState(initialFiles);
  // A file from the cloud takes a while, in which others may go.
  const latest = useRef(files);
  // Renewed with each render, so selectFile appends to the list as it is when the picker returns.
  // If A and B are there and B is removed while C loads, the result is A and C; the list from the
  // start of the pick would bring B back.
  latest.current = files;
  const { isRunning, run } = useSingleRun();
  const change = (next: PickedFile[]) => {
    setFiles(next);
    onInputChange(next);
  };

  async function selectFile() {
    try {
      const file = await pickDocument(fileTypes as FileCategory[]);
      // A pick that yields no file changes nothing and shows no alert.
      if (!file) return;
      // With a limit of 10, a file of 10 * 1024 * 1024 bytes still passes, and one byte more
      // brings the alert.
      if (validateFile(file, sizeLimit)) change([...latest.current, file]);
      else Alert.alert(text('largeFileTitle'), text('largeFileMessage', { sizeLimit }));
    } catch (error) {
      // Errors of the picker end here, so the promise that run receives resolves after a failure
      // too.
      console.warn('Error occurred while picking a file ->', error);
      Alert.alert(text('errorTitle'), text('errorMessage'));
    }
  }

  // Removing goes by position, so of two equal files only the one pressed disappears. The limit
  // decides between button and text but doesn't shorten the list.
  return (
    <View style={style.field}>
      <Caption style={style.caption}>{placeHolderText}</Caption>
      <View style={style.content}>
        <FieldDescription html={description} />
        {files.length > 0 ? (
          <View style={style.files}>
            {files.map((file, position) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the same file may be there twice
              <View key={position} styleName="horizontal v-center" style={style.file}>
                <Icon name="checkbox-on" />
                <Text style={style.name}>{shorten(file.name)}</Text>
                <Button
                  styleName="clear tight"
                  accessibilityLabel={`${describeIcon('trash')}: ${file.name}`}
                  onPress={() => change(files.filter((_, index) => index !== position))}
                >
                  <Icon name="close" styleName="disclosure" style={style.deleteIcon} />
                </Button>
              </View>
            ))}
          </View>
        ) : null}
        {files.length >= limit ? (
          <Text styleName="h-center">{text('maxFilesButtonText', { count: limit, limit })}</Text>
        ) : (
          <PelnaButton loading={isRunning} onPress={() => run(selectFile)}>
            <Text>{text(files.length > 0 ? 'addMoreFilesButtonText' : 'addFileButtonText')}</Text>
          </PelnaButton>
        )}
      </View>
      <Divider styleName="line" />
    </View>
  );
}

/** Lets the member attach files. */
export const FileInput = connectStyle(ext('FileInput'))(FileInputView);
