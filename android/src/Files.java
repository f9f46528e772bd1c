package com.morvane.app;

import android.content.ContentProvider;
import android.content.ContentValues;
import android.content.Context;
import android.database.Cursor;
import android.database.MatrixCursor;
import android.net.Uri;
import android.os.ParcelFileDescriptor;
import java.io.File;
import java.io.FileNotFoundException;

/** The files that other apps may use: the camera writes its picture, and the installer reads the new version. */
public class Files extends ContentProvider {
  static Uri address(String name) {
    return Uri.parse("content://com.morvane.app.files/" + name);
  }

  static File at(Context context, String name) {
    File folder = new File(context.getFilesDir(), "shared");
    folder.mkdirs();
    // No name leads out of the folder.
    return new File(folder, new File(name).getName());
  }

  private File file(Uri address) {
    return at(getContext(), address.getLastPathSegment());
  }

  /** Photos are for the page that has asked for them, and none runs yet. */
  @Override
  public boolean onCreate() {
    for (File file : at(getContext(), "").listFiles()) if (file.getName().startsWith("photo-")) file.delete();
    return true;
  }

  @Override
  public ParcelFileDescriptor openFile(Uri address, String mode) throws FileNotFoundException {
    return ParcelFileDescriptor.open(file(address), ParcelFileDescriptor.parseMode(mode));
  }

  @Override
  public String getType(Uri address) {
    return address.getPath().endsWith(".apk") ? "application/vnd.android.package-archive" : "image/jpeg";
  }

  @Override
  public Cursor query(Uri address, String[] columns, String where, String[] values, String order) {
    MatrixCursor rows = new MatrixCursor(new String[] { "_display_name", "_size" });
    rows.addRow(new Object[] { file(address).getName(), file(address).length() });
    return rows;
  }

  @Override
  public Uri insert(Uri address, ContentValues values) {
    throw new UnsupportedOperationException();
  }

  @Override
  public int update(Uri address, ContentValues values, String where, String[] arguments) {
    throw new UnsupportedOperationException();
  }

  @Override
  public int delete(Uri address, String where, String[] arguments) {
    throw new UnsupportedOperationException();
  }
}
